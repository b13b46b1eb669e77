using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// The picture on a banner: the badges of both clubs on their colours, or the flags of both countries, with the emblem of the competition
/// between them.
/// </summary>
/// <param name="Competition">The emblem; null for matches outside a competition.</param>
sealed record BannerSheet(ClubLook Home, ClubLook Away, PictureRecipe? Competition) : PictureRecipe
{
    public const int Width = 1024,
        Height = 224;

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        sketch.Fill($"M0 0H580L460 {Height}H0Z", Shade.Of(Home.Colour1));
        sketch.Fill($"M580 0H{Width}V{Height}H460Z", Shade.Of(Away.Colour1));
        sketch.Stroke($"M580 0L460 {Height}", SKColors.White, 14);
        Badge(sketch, Home, 190);
        Badge(sketch, Away, Width - 190);
        if (Competition == null)
            return;
        const int size = 128;
        int depth = canvas.Save();
        canvas.Translate(Width / 2 + 8 - size / 2, Height / 2 - size / 2);
        Competition.Draw(canvas, size, size);
        canvas.RestoreToCount(depth);
    }

    private static void Badge(Sketch sketch, ClubLook club, double middle)
    {
        if (club.Nation is { } country)
        {
            using var flag = sketch.Place(middle - 126, 28);
            FlagBook.Draw(country, sketch.Canvas, 252, 168);
            return;
        }
        using var place = sketch.Place(middle - 96, 8, 1.92);
        club.DrawBadge(sketch);
    }
}
