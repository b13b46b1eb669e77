using SkiaSharp;

namespace Zor.Desktop;

/// <summary>A picture of people on their seats, seen from the pitch, in columns and rows. Most of them wear the home colours.</summary>
sealed record CrowdSheet(string Home, string Trim, string Away) : PictureRecipe
{
    public const int Width = Columns * CellWidth,
        Height = Rows * CellHeight;

    private const int Columns = 8,
        Rows = 8,
        CellWidth = 64,
        CellHeight = 96;

    private static readonly SKColor[] Skins = [Shade.Of("#E0B493"), Shade.Of("#B98058"), Shade.Of("#6A4530"), Shade.Of("#F0CDB2")];
    private static readonly SKColor[] Hairs =
    [
        Shade.Of("#17130F"),
        Shade.Of("#4A3020"),
        Shade.Of("#C9A062"),
        Shade.Of("#8C9094"),
        Shade.Of("#2B1D14"),
    ];
    private static readonly SKColor[] Coats =
    [
        Shade.Of("#20303A"),
        Shade.Of("#7A2230"),
        Shade.Of("#59656C"),
        Shade.Of("#B98F4A"),
        Shade.Of("#E9EDF0"),
        Shade.Of("#2F4A3A"),
    ];

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var random = new Picks(7);
        var sketch = new Sketch(canvas);
        SKColor home = Shade.Of(Home),
            trim = Shade.Of(Trim);
        for (int i = 0; i < Columns * Rows; i++)
        {
            double kind = random.Next();
            var coat =
                kind < .4 ? home
                : kind < .62 ? trim
                : kind < .65 ? Shade.Of(Away)
                : random.From<SKColor>(Coats);
            using var place = sketch.Place(i % Columns * CellWidth, i / Columns * CellHeight);
            Person(sketch, coat, random.From<SKColor>(Skins), random.From<SKColor>(Hairs), random.Next() < .3 ? home : null, random.Next());
        }
    }

    private static void Person(Sketch sketch, SKColor coat, SKColor skin, SKColor hair, SKColor? scarf, double mood)
    {
        var shadow = Shade.Darker(coat, .3);
        sketch.Fill("M15 74L49 74L50 96L14 96Z", Shade.Of("#1B2228"));
        sketch.Fill("M14 50Q16 38 28 36L36 36Q48 38 50 50L48 84L16 84Z", coat);
        sketch.Fill("M36 36Q48 38 50 50L48 84L38 84Z", shadow);
        // Some cheer, some clap, most wait.
        string arms =
            mood < .12 ? "M17 46L9 26L15 8M47 46L55 26L49 8"
            : mood < .3 ? "M17 48L15 66L30 60M47 48L49 66L34 60"
            : "M17 48L14 68L24 78M47 48L50 68L40 78";
        sketch.Stroke(arms, Shade.Darker(coat, .14), 9);
        if (mood < .3)
            foreach (var (x, y) in mood < .12 ? [(15, 7), (49, 7)] : new[] { (31, 60), (34, 59) })
                sketch.Disc(x, y, 4.5, skin);
        sketch.Fill("M28 28H36V40H28Z", Shade.Darker(skin, .2));
        sketch.Canvas.Save();
        sketch.Canvas.Scale(1, 1.22f, 32, 22);
        sketch.Disc(32, 22, 9.5, skin);
        sketch.Canvas.Restore();
        sketch.Fill("M21.5 22Q20 9 32 9Q44 9 42.500 22Q40 15 32 15Q24 15 21.500 22Z", hair);
        if (scarf is { } colour)
            sketch.Stroke("M23 38Q32 44 41 38M38 41L39 60", colour, 6);
    }
}
