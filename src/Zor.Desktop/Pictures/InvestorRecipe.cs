using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The logo of a company that invests in new clubs.</summary>
/// <param name="Number">1 to 3.</param>
public sealed record InvestorRecipe(int Number) : PictureRecipe
{
    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        using var box = sketch.Fit(0, 0, 100, 100, width, height);
        switch (Number)
        {
            case 1:
                // A gate between two towers.
                sketch.Fill("M8 4H92Q96 4 96 8V92Q96 96 92 96H8Q4 96 4 92V8Q4 4 8 4Z", Shade.Of("#1E3A34"));
                sketch.Fill(
                    "M20 80V26H26V32H32V26H38V32H44V44H56V32H62V26H68V32H74V26H80V80H60V66Q60 56 50 56Q40 56 40 66V80Z",
                    Shade.Of("#E6C86E")
                );
                break;
            case 2:
                // Columns that grow, and a rising line.
                sketch.Disc(50, 50, 46, Shade.Of("#20304F"));
                sketch.Fill("M22 74H36V60H22ZM43 74H57V46H43ZM64 74H78V32H64Z", Shade.Of("#C9D1D3"));
                sketch.Stroke("M22 46L44 32L56 36L76 18M64 18H77V31", Shade.Of("#6EC1FF"), 5);
                break;
            default:
                // The sun above the horizon.
                sketch.Fill("M50 4L96 50L50 96L4 50Z", Shade.Of("#6B2338"));
                sketch.Disc(50, 48, 15, Shade.Of("#F4E9C8"));
                sketch.Stroke("M20 66H80", Shade.Of("#F4E9C8"), 4);
                sketch.Stroke("M50 22V14M31 30L26 25M69 30L74 25", Shade.Of("#F4E9C8"), 4);
                break;
        }
    }
}
