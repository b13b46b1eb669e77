/*
 * Paints the wall as a grid of equal square panels, row by row, each with the same window and the
 * same strips along its top and left edge. Only the window's colour differs, and one random draw
 * per panel decides it.
 */
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The outer wall of a stand: four floors of four panels, with light behind some windows.</summary>
sealed record FacadeSheet : PictureRecipe
{
    public const int Size = 512,
        Panels = 4;

    private const int Panel = Size / Panels;

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        var random = new Picks(19);
        canvas.Clear(Shade.Of("#5B6B74"));
        for (int i = 0; i < Panels * Panels; i++)
        {
            using var place = sketch.Place(i % Panels * Panel, i / Panels * Panel);
            sketch.Fill($"M0 0H{Panel}V10H0Z", Shade.Of("#3A4850"));
            sketch.Fill($"M0 0H7V{Panel}H0Z", Shade.Of("#75868F"));
            // One draw serves both tests below: .2 gives a bright window, .4 a dim one and .6 a
            // dark one.
            double lit = random.Next();
            sketch.Fill(
                "M18 38H116V92H18Z",
                lit < .3 ? Shade.Of("#FFE3A0")
                    : lit < .45 ? Shade.Of("#B99A5E")
                    : Shade.Of("#1C2930")
            );
            sketch.Fill("M64 38H69V92H64Z", Shade.Of("#3A4850"));
        }
    }
}
