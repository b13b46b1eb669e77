using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// The crest of a manager's rank, in the colours of his club. Each rank adds a stripe, and the highest ones add a star and a wreath.
/// </summary>
public sealed record RankRecipe(ManagerBadge Badge, string? Colour1, string? Colour2) : PictureRecipe
{
    private const int MostStripes = 3;
    private const string Rim = "M50 3L91 15V56C91 83 72 99 50 111C28 99 9 83 9 56V15Z";
    private const string Field = "M50 12L83 22V56C83 78 68 91 50 101C32 91 17 78 17 56V22Z";
    private const string Star =
        "M50 20L54.700 33.500L69 33.800L57.600 42.500L61.800 56.200L50 48L38.200 56.200L42.400 42.500L31 33.800L45.300 33.500Z";

    public static RankRecipe Of(ManagerBadge badge) =>
        Looks.Club(Game.GetCurrentUserClubID()) is var club ? new(badge, club.Colour1, club.Colour2) : new(badge, null, null);

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        bool hasWreath = Badge >= ManagerBadge.Legend;
        using var box = sketch.Fit(hasWreath ? -22 : 2, 0, hasWreath ? 144 : 96, 114, width, height);
        var metal = Badge switch
        {
            <= ManagerBadge.Amateur => Metal.Bronze,
            ManagerBadge.Professional => Metal.Silver,
            _ => Metal.Gold,
        };
        if (hasWreath)
            DrawWreath(sketch, metal);
        using var sheen = metal.Sheen(9, 91);
        sketch.Fill(Rim, sheen);
        sketch.Stroke(Rim, metal.Dark(), 1.2, .7);
        // Darker than the club's colour, on which the crest often lies.
        sketch.Fill(Field, Shade.Darker(Shade.Of(Colour1), .5));
        using (sketch.Clip(Field))
        {
            sketch.Fill("M50 0H100V114H50Z", SKColors.Black, .16);
            int stripes = Math.Clamp((int)Badge, 1, MostStripes);
            bool hasStar = Badge >= ManagerBadge.WorldClass;
            double first = hasStar ? 57 : 40 - 4 * (stripes - 1),
                step = hasStar ? 12 : 16,
                thick = hasStar ? 7 : 10;
            for (int stripe = 0; stripe < stripes; stripe++)
            {
                double y = first + stripe * step;
                using var shine = metal.Sheen(17, 83);
                sketch.Fill(
                    FormattableString.Invariant($"M24 {y + 14}L50 {y}L76 {y + 14}V{y + 14 + thick}L50 {y + thick}L24 {y + 14 + thick}Z"),
                    shine
                );
            }
            if (hasStar)
            {
                using var shine = metal.Sheen(30, 70);
                sketch.Fill(Star, shine);
            }
        }
        sketch.Stroke(Field, metal.Dark(), 1.5, .8);
    }

    /// <summary>Leaves on both sides, bent upwards.</summary>
    private static void DrawWreath(Sketch sketch, Metal metal)
    {
        for (int leaf = 0; leaf < 7; leaf++)
        {
            double turn = (112 - leaf * 17) * Math.PI / 180,
                x = Math.Cos(turn) * 62,
                y = Math.Sin(turn) * 54;
            foreach (int side in new[] { -1, 1 })
            {
                sketch.Canvas.Save();
                sketch.Canvas.Translate((float)(50 + side * Math.Abs(x) * (leaf == 0 ? .6 : 1)), (float)(54 + y));
                sketch.Canvas.RotateDegrees(side * (28 - leaf * 7));
                sketch.Fill("M0 -13C8 -6 8 6 0 11C-8 6 -8 -6 0 -13Z", leaf % 2 == 0 ? metal.Plain() : Shade.Lighter(metal.Plain(), .3));
                sketch.Canvas.Restore();
            }
        }
    }
}
