using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// A placeholder for a missing picture. The person and the club are almost white, so that they can be tinted in any colour.
/// </summary>
public sealed record PlaceholderRecipe(PlaceholderKind Kind) : PictureRecipe
{
    private const string Shield = "M8 10Q50 2 92 10V56C92 84 70 104 50 114C30 104 8 84 8 56Z";

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        using var box =
            Kind == PlaceholderKind.Person ? sketch.Fit(0, 0, 100, 100, width, height) : sketch.Fit(-4, -2, 108, 120, width, height);
        switch (Kind)
        {
            case PlaceholderKind.Person:
                sketch.Fill("M50 14C64 14 71 24 71 38C71 54 62 66 50 66C38 66 29 54 29 38C29 24 36 14 50 14Z", Shade.Of("#8FA0A5"));
                sketch.Fill("M10 100C11 80 26 74 40 70Q50 78 60 70C74 74 89 80 90 100Z", Shade.Of("#8FA0A5"));
                break;
            case PlaceholderKind.Club:
                sketch.Fill(Shield, Shade.Of("#F4F7F5"));
                using (sketch.Place(50 - 46, 58 - 53.36, .92))
                {
                    sketch.Fill(Shield, Shade.Of("#C6CFD1"));
                    using var inside = sketch.Clip(Shield);
                    sketch.Fill("M50 0H110V130H50Z", Shade.Of("#AEBABD"));
                }
                break;
            default:
                new BadgeRecipe(
                    new ClubLook(0, "", "#1A262B", "#DDF247"),
                    new BadgeDesign(BadgeShape.Shield, BadgeField.Plain, "Soccer", 0)
                ).Draw(sketch);
                break;
        }
    }
}
