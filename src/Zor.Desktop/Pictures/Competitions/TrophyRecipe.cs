using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// A trophy. Each competition always has the same shape. The ribbons have the winner's colours; without a winner there are none.
/// </summary>
public sealed record TrophyRecipe(TrophyKind Kind, int CompetitionId, Metal? Metal = null, string? Ribbon1 = null, string? Ribbon2 = null)
    : PictureRecipe
{
    // The bodies and handles of trophies, in a box of 100 by 128. All have the same plinth.
    // csharpier-ignore
    private static readonly (string Body, string Handles)[] Shapes =
    [
        ("M22 12H78C78 46 68 64 56 69V86H44V69C32 64 22 46 22 12Z", "M24 20C2 18 6 54 33 56M76 20C98 18 94 54 67 56"),
        ("M32 10H68L65 22C84 38 76 64 56 72V86H44V72C24 64 16 38 35 22Z", "M24 16C10 10 2 30 14 40C22 46 30 40 26 33M76 16C90 10 98 30 86 40C78 46 70 40 74 33"),
        ("M26 14H74L66 58C64 66 58 70 56 72V86H44V72C42 70 36 66 34 58Z", ""),
        ("M50 8A20 20 0 0 1 62 44L57 60V86H43V60L38 44A20 20 0 0 1 50 8Z", ""),
        ("M34 10H66C69 38 63 60 55 68V86H45V68C37 60 31 38 34 10Z", "M35 16C4 2 0 56 42 62M65 16C96 2 100 56 58 62"),
        ("M50 4L82 16V44C82 62 68 74 57 79V86H43V79C32 74 18 62 18 44V16Z", ""),
        ("M50 2L58 23L81 24L63 38L69 60L57 52V86H43V52L31 60L37 38L19 24L42 23Z", ""),
        ("M28 30H72C72 52 65 66 56 70V86H44V70C35 66 28 52 28 30ZM29 26C32 15 41 12 47 11V5H53V11C59 12 68 15 71 26Z", "M29 34C10 32 12 56 35 58M71 34C90 32 88 56 65 58"),
        ("M50 6A18 18 0 1 1 49.99 6ZM31 34C25 52 40 58 43 86H57C60 58 75 52 69 34C62 50 38 50 31 34Z", ""),
        ("M12 22H88C85 44 69 55 57 59V86H43V59C31 55 15 44 12 22Z", "M40 18C40 6 60 6 60 18"),
        ("M50 2C64 16 68 26 61 38H39C32 28 44 20 50 2ZM30 41H70L59 55V86H41V55Z", ""),
        ("M36 8H64V20L60 24V52L66 58V86H34V58L40 52V24L36 20Z", "M38 14C14 10 14 44 38 48M62 14C86 10 86 44 62 48"),
    ];

    /// <summary>The general trophy, for competitions that are not known.</summary>
    public static TrophyRecipe General { get; } = new(TrophyKind.General, 0, Desktop.Metal.Silver);

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        using var box = sketch.Fit(0, 0, 100, 126, width, height);
        var picks = new Picks(CompetitionId * 17L + (int)Kind * 1009L + 5);
        // Neighbouring competitions are often seen side by side. So shapes are given out in turn by id, not at random.
        var (body, handles) = Shapes[
            Kind == TrophyKind.General ? 0 : (int)((uint)(CompetitionId * 5 + (int)Kind * 3) % (uint)Shapes.Length)
        ];
        var metal =
            Metal
            ?? (
                Kind == TrophyKind.International
                    ? Desktop.Metal.Gold
                    : picks.From<Metal>([
                        Desktop.Metal.Gold,
                        Desktop.Metal.Silver,
                        Desktop.Metal.Gold,
                        Desktop.Metal.Silver,
                        Desktop.Metal.Bronze,
                    ])
            );
        var hasStep = picks.Next() < .5;
        var gilded = metal == Desktop.Metal.Silver && picks.Next() < .5;

        using var sheen = metal.Sheen(14, 86);
        if (handles.Length > 0)
        {
            sketch.Stroke(handles, metal.Dark(), 7.5);
            sketch.Stroke(handles, Shade.Lighter(metal.Plain(), .25), 4.5);
        }
        sketch.Fill(body, sheen);
        using (sketch.Clip(body))
        {
            // An engraved band, and gilding on some silver.
            sketch.Fill("M0 40H100V43H0Z", gilded ? Desktop.Metal.Gold.Plain() : metal.Dark(), gilded ? .9 : .35);
            sketch.Fill("M0 45H100V46.500H0Z", gilded ? Desktop.Metal.Gold.Plain() : metal.Dark(), gilded ? .9 : .35);
            sketch.Fill("M0 82H100V86H0Z", metal.Dark(), .4);
        }
        using var foot = metal.Sheen(28, 72);
        sketch.Fill(hasStep ? "M36 85H64V92H36ZM30 92H70V100H30Z" : "M34 85H66V93H34Z", foot);
        var top = hasStep ? 100 : 93;
        sketch.Fill($"M26 {top}H74L78 122H22Z", Shade.Of("#1A2429"));
        sketch.Fill($"M26 {top}H74L74.500 {top + 2}H25.500Z", Shade.Of("#34454D"));
        sketch.Fill($"M38 {top + 6}H62V{top + 15}H38Z", metal.Plain());
        if (Ribbon1 is not null)
        {
            DrawRibbon("M24 30L14 66L20 62L25 68L31 34Z", Shade.Of(Ribbon1));
            DrawRibbon("M76 30L86 66L80 62L75 68L69 34Z", Shade.Of(Ribbon2 ?? Ribbon1));
        }

        void DrawRibbon(string outline, SKColor colour)
        {
            sketch.Stroke(outline, Shade.Rim(colour), 1.6);
            sketch.Fill(outline, colour);
        }
    }
}
