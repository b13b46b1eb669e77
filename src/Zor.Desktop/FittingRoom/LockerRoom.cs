/*
 * Builds the scenery around a man who stands at the origin, with the camera on the negative side
 * of z and the lockers behind him at Back. Create yields floor, locker wall and bench as separate
 * models, and two private recipes paint the club's colours and shirt on the first two. The sizes
 * of the room and the positions in those pictures depend on each other, so change them together.
 */
using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The room under the main stand: lockers with the club's shirts, a bench before them, and a floor with its colours.</summary>
static class LockerRoom
{
    private const float Back = 2.6f,
        Side = 7.2f,
        High = 2.7f,
        LockerWidth = .9f,
        BenchHigh = .45f;

    /// <summary>Lamps in the ceiling in front of the man. The room behind him is dark.</summary>
    public static Lighting Light { get; } =
        new()
        {
            Sky = new(.02f, .028f, .034f),
            Around = new(.44f, .46f, .49f),
            Lamps = [new(new(-.55f, .75f, -.8f), new(.58f, .56f, .52f), .3f), new(new(.8f, .35f, -.35f), new(.20f, .23f, .28f), .12f)],
        };

    /// <summary>
    /// Runs lazily: models are built while the result is enumerated, and anew each time, so a
    /// caller that keeps them has to store them in a list.
    /// </summary>
    public static IEnumerable<SceneModel> Create(ClubLook club)
    {
        var floor = new Shape().Quad(new(-Side, 0, -6), new(-Side, 0, Back), new(Side, 0, Back), new(Side, 0, -6));
        yield return new SceneModel(floor) { Surface = new Surface(new FloorSheet(club), 1024, 640) };
        var wall = new Shape();
        // Sixteen faces of .9 run from -7.2 to 7.2, which is exactly from -Side to Side.
        for (int i = -8; i < 8; i++)
            wall.Face(new(i * LockerWidth, 0, Back), new(LockerWidth, 0, 0), new(0, High, 0));
        // The sheet is three times as high as wide, like a locker of .9 by 2.7, so the shirt is
        // not stretched.
        yield return new SceneModel(wall, Copy.Of(new(.62f))) { Surface = new Surface(new LockerSheet(club), 384, 1152) };
        var bench = new Shape().Box(new(-Side, BenchHigh - .06f, Back - .5f), new(Side, BenchHigh, Back - .04f));
        for (int i = -4; i <= 4; i++)
            bench.Box(new(i * 1.8f - .03f, 0, Back - .42f), new(i * 1.8f + .03f, BenchHigh - .06f, Back - .1f));
        yield return new SceneModel(bench, Copy.Of(new(.30f, .24f, .19f))) { CastsShadow = true };
    }

    private sealed record FloorSheet(ClubLook Club) : PictureRecipe
    {
        public override void Draw(SKCanvas canvas, float width, float height)
        {
            canvas.Scale(width / 1024);
            var sketch = new Sketch(canvas);
            canvas.Clear(Shade.Of("#20282C"));
            for (int x = 0; x < 1024; x += 64)
                sketch.Stroke(FormattableString.Invariant($"M{x} 0V640"), SKColors.Black, 1.5, .35);
            for (int y = 0; y < 640; y += 64)
                sketch.Stroke(FormattableString.Invariant($"M0 {y}H1024"), SKColors.Black, 1.5, .35);
            // The man stands on the club's badge.
            var colour = Shade.Lift(Shade.Of(Club.Colour1), Shade.Of("#20282C"), 1.6);
            // 194 of 640 pixels, on a floor 8.6 deep, is 2.6: the distance from Back to the man at
            // z = 0.
            sketch.Ring(512, 194, 92, colour, 7, .8);
            sketch.Ring(512, 194, 78, colour, 2, .8);
        }
    }

    private sealed record LockerSheet(ClubLook Club) : PictureRecipe
    {
        public override void Draw(SKCanvas canvas, float width, float height)
        {
            canvas.Scale(width / 384);
            var sketch = new Sketch(canvas);
            canvas.Clear(Shade.Of("#3A2E26"));
            sketch.Fill("M18 96H366V1152H18Z", Shade.Of("#1B1613"));
            sketch.Fill("M18 96H366V250H18Z", SKColors.Black, .35);
            sketch.Fill("M0 250H384V268H0Z", Shade.Of("#4A3B30"));
            sketch.Fill("M0 0H384V84H0Z", Shade.Of("#2A3439"));
            sketch.Fill("M0 78H384V90H0Z", Shade.Lift(Shade.Of(Club.Colour1), Shade.Panel, 1.6));
            sketch.Stroke("M40 318H344", Shade.Of("#8C979B"), 7);
            sketch.Stroke("M192 318V344M120 372L192 342L264 372", Shade.Of("#8C979B"), 5);
            // The kit draws from its own corner, so the canvas is moved to centre it under the
            // hook at 192 (42 + 150). Restore drops both the move and the clip before the frame is
            // drawn.
            canvas.Save();
            canvas.Translate(42, 350);
            canvas.ClipRect(new SKRect(0, 0, 300, 320));
            new KitRecipe(Club, Front: true).Draw(canvas, 300, 300);
            canvas.Restore();
            // The side posts come last to cover the ends of the shelf and the boards, which run
            // the full width.
            sketch.Fill("M0 0H18V1152H0ZM366 0H384V1152H366Z", Shade.Of("#463830"));
            sketch.Stroke("M18 90V1152M366 90V1152", SKColors.Black, 3, .5);
        }
    }
}
