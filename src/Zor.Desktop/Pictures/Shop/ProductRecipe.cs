using SkiaSharp;
using static System.FormattableString;

namespace Zor.Desktop;

/// <summary>
/// A picture of something in the shop: coins, bottles or banknotes, of which there are more the more the user gets, a gift, or the calendar
/// of the month.
/// </summary>
/// <param name="Size">
/// From 1 to 6. For the calendar, the number of ticked days. A gift from 2 on has the wrapping of the most expensive edition.
/// </param>
public sealed record ProductRecipe(ProductKind Kind, int Size = 1) : PictureRecipe
{
    private const double CoinWidth = 21,
        CoinDepth = 8.5,
        CoinHeight = 6.5;
    private const double NotesWidth = 3.2,
        NotesDepth = 1.7,
        NotesHeight = .8,
        Gap = .14;

    private const double CrateHeight = 45;

    private const string Bottle = "M10 36C10 27 14 26 14.500 20H25.500C26 26 30 27 30 36V92Q30 98 24 98H16Q10 98 10 92Z";
    private const string Bolt = "M22.500 47L13.500 63H19L16.500 76L27 58.500H21.500L24.500 47Z";

    // The columns of coins from back to front: where each stands, and how many more coins it has than the lowest one.
    private static readonly (double X, double Y, int More)[] Columns = [(4, -14, 4), (-33, -5, 2), (38, -4, 1), (-10, 9, 0), (26, 14, -1)];

    // The heights of the piles of banknotes, row by row from the back.
    private static readonly int[][][] Piles =
    [
        [
            [1],
        ],
        [
            [2],
            [1],
        ],
        [
            [3],
            [2],
            [1],
        ],
        [
            [4, 3],
            [2, 2],
            [1, 1],
        ],
        [
            [6, 5],
            [4, 3],
            [3, 1],
        ],
        [
            [8, 7, 6],
            [6, 5, 3],
            [4, 3, 1],
        ],
    ];

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        switch (Kind)
        {
            case ProductKind.Credits:
                DrawCoins(sketch, width, height);
                break;
            case ProductKind.Boosts:
                DrawBottles(sketch, width, height);
                break;
            case ProductKind.Cash:
                DrawNotes(sketch, width, height);
                break;
            case ProductKind.Gift:
                DrawGift(sketch, width, height);
                break;
            case ProductKind.Calendar:
                DrawCalendar(sketch, width, height);
                break;
            case ProductKind.Slip:
                DrawSlip(sketch, width, height);
                break;
            case ProductKind.Folders:
                DrawFolders(sketch, width, height);
                break;
            default:
                using (sketch.Place(0, height * .04))
                    new ProductRecipe(ProductKind.Cash, Size + 1).Draw(canvas, width * .68f, height * .88f);
                using (sketch.Place(width * .5, height * .2))
                    new ProductRecipe(ProductKind.Boosts, Size).Draw(canvas, width * .5f, height * .8f);
                break;
        }
    }

    private void DrawCoins(Sketch sketch, float width, float height)
    {
        int least = Math.Clamp(Size, 1, 6) + 1;
        var columns = Size == 1 ? [(0, 0, 1)] : Columns.Take(Size + 1).ToArray();
        double top = columns.Min(column => column.Y - (least + column.More) * CoinHeight) - CoinDepth - 3,
            bottom = columns.Max(column => column.Y) + CoinDepth + 5,
            left = Math.Min(-45, columns.Min(column => column.X) - CoinWidth - 3),
            right = Math.Max(45, columns.Max(column => column.X) + CoinWidth + 7);
        using var box = sketch.Fit(left, top, right - left, bottom - top, width, height);
        foreach (var (x, y, more) in columns)
        {
            sketch.Fill(Oval(x + 3, y + 2, CoinWidth + 3, CoinDepth + 2), SKColors.Black, .28);
            for (int coin = 0; coin < Math.Max(1, least + more); coin++)
                DrawCoin(sketch, x + (coin * 7 % 3 - 1) * .9, y - coin * CoinHeight);
        }
    }

    private static void DrawCoin(Sketch sketch, double x, double y)
    {
        double top = y - CoinHeight,
            left = x - CoinWidth,
            right = x + CoinWidth;
        using var sheen = Metal.Gold.Sheen((float)left, (float)right);
        sketch.Fill(Invariant($"M{left} {top}V{y}A{CoinWidth} {CoinDepth} 0 0 0 {right} {y}V{top}Z"), sheen);
        sketch.Stroke(Invariant($"M{left} {y}A{CoinWidth} {CoinDepth} 0 0 0 {right} {y}"), Metal.Gold.Dark(), .8, .75);
        sketch.Fill(Oval(x, top, CoinWidth, CoinDepth), Shade.Of("#F7DC7C"));
        sketch.Stroke(Oval(x, top, CoinWidth * .78, CoinDepth * .78), Metal.Gold.Plain(), 1.1);
        // The pentagon in the middle of a football, on a coin that lies flat.
        sketch.Fill(Invariant($"M{x} {top - 3.6}L{x + 8} {top - 1}L{x + 5} {top + 3.2}H{x - 5}L{x - 8} {top - 1}Z"), Metal.Gold.Plain());
    }

    private static string Oval(double x, double y, double wide, double high) =>
        Invariant($"M{x - wide} {y}A{wide} {high} 0 1 0 {x + wide} {y}A{wide} {high} 0 1 0 {x - wide} {y}Z");

    private void DrawBottles(Sketch sketch, float width, float height)
    {
        var (rows, crates) = Size switch
        {
            0 => (new[] { 1 }, 0),
            1 => ([2, 1], 0),
            2 => ([3, 2], 0),
            3 => ([3, 2], 1),
            _ => ([3, 2], 2),
        };
        double half = Math.Max(2, rows[0]) * 15 + 8;
        double foot = 110 + Math.Max(0, crates - 1) * CrateHeight;
        using var box = sketch.Fit(-half - 4, -8, half * 2 + 8, foot + 18, width, height);
        sketch.Fill(Oval(0, foot - 2, half + 3, 7), SKColors.Black, .28);
        for (int row = 0; row < rows.Length; row++)
        for (int bottle = 0; bottle < rows[row]; bottle++)
            using (sketch.Place((bottle - (rows[row] - 1) / 2.0) * 29 - 20, row * 9 - 4))
                DrawBottle(sketch);
        for (int crate = 0; crate < crates; crate++)
            using (sketch.Place(0, crate * CrateHeight))
                DrawCrate(sketch, half);
    }

    private static void DrawBottle(Sketch sketch)
    {
        sketch.Fill("M17 1H23V9H17Z", Shade.Of("#92A3A7"));
        sketch.Fill("M13.500 8H26.500V21H13.500Z", Shade.Of("#2C3D45"));
        sketch.Fill(Bottle, Shade.Bib);
        using (sketch.Clip(Bottle))
        {
            sketch.Fill("M8 44H32V79H8Z", Shade.Ink);
            sketch.Fill("M20 0H32V100H20Z", SKColors.Black, .14);
            sketch.Fill("M12 26H14.500V96H12Z", SKColors.White, .5);
        }
        sketch.Fill(Bolt, Shade.Bib);
        sketch.Stroke(Bottle, Shade.Ink, .8, .4);
    }

    private static void DrawCrate(Sketch sketch, double half)
    {
        string front = Invariant($"M{-half} 66H{half}V110H{-half}Z");
        sketch.Fill(front, Shade.Of("#34454D"));
        using (sketch.Clip(front))
        {
            sketch.Fill(Invariant($"M0 66H{half}V110H0Z"), SKColors.Black, .16);
            sketch.Fill(Invariant($"M{-half} 66H{half}V70H{-half}Z"), Shade.Of("#5B7079"));
            sketch.Fill(Invariant($"M{-half} 86H{half}V88H{-half}Z"), Shade.Ink, .6);
            foreach (int side in new[] { -1, 1 })
                sketch.Fill(Invariant($"M{side * (half - 7) - 3} 66h6v44h-6Z"), Shade.Of("#5B7079"));
        }
        using (sketch.Place(-20, 26.5))
            sketch.Fill(Bolt, Shade.Chalk);
    }

    private void DrawNotes(Sketch sketch, float width, float height)
    {
        int[][] pile = Piles[Math.Clamp(Size, 1, Piles.Length) - 1];
        double wide = pile[0].Length * (NotesWidth + Gap),
            deep = pile.Length * (NotesDepth + Gap),
            left = Model.At(new(0, deep)).X,
            right = Model.At(new(wide, 0)).X,
            top = Model.At(new(0, 0, pile[0][0] * NotesHeight)).Y,
            bottom = Model.At(new(wide, deep)).Y,
            boxWidth = Math.Max(right - left, 66),
            boxHeight = Math.Max(bottom - top, 50);
        using var box = sketch.Fit(
            (left + right - boxWidth) / 2 - 3,
            (top + bottom - boxHeight) / 2 - 3,
            boxWidth + 6,
            boxHeight + 6,
            width,
            height
        );
        var model = new Model(sketch);
        model.Ground(SKColors.Black.WithAlpha(70), .2, .2, wide, deep);
        for (int row = 0; row < pile.Length; row++)
        for (int column = 0; column < pile[row].Length; column++)
        for (int level = 0; level < pile[row][column]; level++)
            DrawBundle(model, column * (NotesWidth + Gap), row * (NotesDepth + Gap), level * NotesHeight);
    }

    /// <summary>Draws a bundle of banknotes with a paper band.</summary>
    private static void DrawBundle(Model model, double x, double y, double z)
    {
        SKColor paper = Shade.Of("#55B877"),
            band = Shade.Of("#F2EFDF"),
            edge = Shade.Of("#1F5A38");
        double front = y + NotesDepth,
            right = x + NotesWidth,
            top = z + NotesHeight,
            from = x + NotesWidth * .38,
            to = x + NotesWidth * .62;
        model.Box(x, y, NotesWidth, NotesDepth, NotesHeight, paper, z, roof: Shade.Of("#7FD39A"));
        for (double line = .25; line < .9; line += .25)
        {
            double at = z + NotesHeight * line;
            model.Line(edge, .35, new(x, front, at), new(right, front, at));
            model.Line(edge, .35, new(right, front, at), new(right, y, at));
        }
        model.Line(
            paper,
            .7,
            new(x + .2, y + .2, top),
            new(right - .2, y + .2, top),
            new(right - .2, front - .2, top),
            new(x + .2, front - .2, top)
        );
        model.Face(Shade.Darker(band, .22), new(from, front, z), new(to, front, z), new(to, front, top), new(from, front, top));
        model.Face(band, new(from, y, top), new(to, y, top), new(to, front, top), new(from, front, top));
    }

    private void DrawGift(Sketch sketch, float width, float height)
    {
        using var box = sketch.Fit(56, 30, 78, 84, width, height);
        var model = new Model(sketch);
        SKColor paper = Shade.Of(Size > 1 ? "#4B3F9E" : "#C63F52"),
            ribbon = Shade.Gold,
            shade = Shade.Darker(ribbon, .25);
        model.Ground(SKColors.Black.WithAlpha(70), .4, .4, 4, 4);
        model.Box(.2, .2, 3.6, 3.6, 2.6, paper);
        model.Face(shade, new(1.65, 3.8), new(2.35, 3.8), new(2.35, 3.8, 2.6), new(1.65, 3.8, 2.6));
        model.Face(Shade.Darker(ribbon, .45), new(3.8, 1.65), new(3.8, 2.35), new(3.8, 2.35, 2.6), new(3.8, 1.65, 2.6));
        model.Box(0, 0, 4, 4, .8, Shade.Lighter(paper, .08), 2.6, roof: Shade.Lighter(paper, .2));
        model.Face(shade, new(1.65, 4, 2.6), new(2.35, 4, 2.6), new(2.35, 4, 3.4), new(1.65, 4, 3.4));
        model.Face(Shade.Darker(ribbon, .45), new(4, 1.65, 2.6), new(4, 2.35, 2.6), new(4, 2.35, 3.4), new(4, 1.65, 3.4));
        model.Face(ribbon, new(1.65, 0, 3.4), new(2.35, 0, 3.4), new(2.35, 4, 3.4), new(1.65, 4, 3.4));
        model.Face(ribbon, new(0, 1.65, 3.4), new(4, 1.65, 3.4), new(4, 2.35, 3.4), new(0, 2.35, 3.4));
        // The bow is where the ribbons cross.
        var (x, y) = Model.At(new(2, 2, 3.4));
        using (sketch.Place(x, y))
        {
            sketch.Fill("M0 0C-8 -20 -26 -18 -22 -6C-20 2 -8 2 0 0Z", shade);
            sketch.Fill("M0 0C8 -20 26 -18 22 -6C20 2 8 2 0 0Z", ribbon);
            sketch.Fill("M-4 -5H4V2H-4Z", Shade.Lighter(ribbon, .3));
        }
    }

    private void DrawCalendar(Sketch sketch, float width, float height)
    {
        using var box = sketch.Fit(0, 0, 108, 108, width, height);
        sketch.Fill("M10 20H104V106H10Z", SKColors.Black, .28);
        sketch.Fill("M6 14H100V100H6Z", Shade.Of("#E9EFEC"));
        sketch.Fill("M6 14H100V34H6Z", Shade.Of("#C63F52"));
        foreach (int ring in new[] { 26, 53, 80 })
        {
            sketch.Disc(ring, 24, 4, Shade.Ink, .5);
            sketch.Stroke(Invariant($"M{ring} 23V8"), Shade.Of("#B6C4C6"), 4);
        }
        for (int day = 0; day < 31; day++)
        {
            double x = 11.5 + day % 7 * 12.4,
                y = 39.5 + day / 7 * 11.8;
            bool isDone = day < Size;
            sketch.Fill(Invariant($"M{x} {y}h10v9.4h-10Z"), isDone ? Shade.Of("#1F7A4D") : Shade.Of("#CBD5D2"));
            if (isDone)
                sketch.Stroke(Invariant($"M{x + 2.4} {y + 5}l2 2.200l3.600 -4.400"), Shade.Chalk, 1.6);
        }
    }

    /// <summary>Draws a slip with four matches, and one box ticked for each.</summary>
    private static void DrawSlip(Sketch sketch, float width, float height)
    {
        using var box = sketch.Fit(-2, -2, 104, 116, width, height);
        sketch.Canvas.RotateDegrees(-5, 50, 56);
        sketch.Fill("M14 10H96V110H14Z", SKColors.Black, .28);
        sketch.Fill("M10 6H92V104L84 100L76 104L68 100L60 104L52 100L44 104L36 100L28 104L20 100L10 104Z", Shade.Of("#F2EFDF"));
        sketch.Fill("M10 6H92V22H10Z", Shade.Of("#1F7A4D"));
        sketch.Disc(51, 14, 5, Shade.Chalk);
        int[] ticked = [0, 2, 1, 0];
        for (int row = 0; row < ticked.Length; row++)
        for (int option = 0; option < 3; option++)
        {
            double x = 37 + option * 17,
                y = 29 + row * 17;
            sketch.Fill(Invariant($"M{x} {y}h13v12h-13Z"), option == ticked[row] ? Shade.Of("#1F7A4D") : Shade.Of("#D6D2BD"));
            if (option == ticked[row])
                sketch.Stroke(Invariant($"M{x + 3.2} {y + 6.2}l2.600 2.800l4.600 -5.600"), Shade.Chalk, 1.8);
            if (option == 0)
                sketch.Fill(Invariant($"M17 {y + 3}h15v2.400h-15ZM17 {y + 7.5}h11v2.400h-11Z"), Shade.Of("#8A8775"));
        }
    }

    /// <summary>Draws a folder for each career that can be stored, in the colours of different clubs.</summary>
    private void DrawFolders(Sketch sketch, float width, float height)
    {
        string[] clubs = ["#C63F52", "#1F7A4D", "#3D6FB4", "#E0A92E", "#7A4FA3"];
        int count = Math.Clamp(Size, 1, clubs.Length);
        double step = 15;
        using var box = sketch.Fit(-8, -4, 92 + (count - 1) * step, 84 + (count - 1) * step * .5, width, height);
        for (int folder = 0; folder < count; folder++)
            using (sketch.Place((count - 1 - folder) * step, folder * step * .5))
            {
                sketch.Fill("M4 12H80V76H4Z", SKColors.Black, .25);
                sketch.Fill("M0 4Q0 0 4 0H26L34 8H72Q76 8 76 12V70H0Z", Shade.Darker(Shade.Of("#E3C58A"), .2));
                sketch.Fill("M5 12H71V30H5Z", Shade.Of("#F2EFDF"));
                sketch.Fill("M0 20H76V68Q76 72 72 72H4Q0 72 0 68Z", Shade.Of("#E3C58A"));
                sketch.Fill("M26 30H50V46Q50 56 38 62Q26 56 26 46Z", Shade.Of(clubs[folder]));
                sketch.Fill("M38 30H50V46Q50 56 38 62Z", SKColors.Black, .14);
            }
    }
}
