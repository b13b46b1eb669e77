/*
 * Draws a country's flag if the club has a nation, and otherwise a pattern in the club's two
 * colours with the badge on top. The club's Id picks the pattern, so that a club gets the same one
 * each time.
 */
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The picture on a supporter's flag: that of the country, or the club's badge on both its colours.</summary>
sealed record FlagSheet(ClubLook Club) : PictureRecipe
{
    public const int Width = 192,
        Height = 128;

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        if (Club.Nation is { } country)
        {
            FlagBook.Draw(country, canvas, Width, Height);
            return;
        }
        var sketch = new Sketch(canvas);
        SKColor first = Shade.Of(Club.Colour1),
            second = Shade.Of(Club.Colour2);
        sketch.Fill($"M0 0H{Width}V{Height}H0Z", first);
        // An Id of 7 leaves 1 and so gives the diagonal cross.
        switch (Club.Id % 3)
        {
            case 0:
                sketch.Fill($"M0 {Height / 2}H{Width}V{Height}H0Z", second);
                break;
            case 1:
                sketch.Stroke($"M0 0L{Width} {Height}M0 {Height}L{Width} 0", second, 22);
                break;
            default:
                // Whole-number division puts the band from 42 to 85.
                sketch.Fill($"M0 {Height / 3}H{Width}V{Height * 2 / 3}H0Z", second);
                break;
        }
        using var place = sketch.Place(Width / 2 - 44, Height / 2 - 46, .88);
        Club.DrawBadge(sketch);
    }
}
