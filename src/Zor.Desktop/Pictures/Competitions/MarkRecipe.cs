using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The emblem of a competition: its letters on a colour of its own.</summary>
public sealed record MarkRecipe(int CompetitionId, string Letters) : PictureRecipe
{
    private static readonly string[] Grounds = ["#1D4FD8", "#B3122E", "#0C6A3C", "#5B2BB5", "#0B7F86", "#B85A12", "#1B2A4E"];

    private static readonly string[] Outlines =
    [
        "M50 4L90 27V73L50 96L10 73V27Z",
        "M12 8H88V70L50 96L12 70Z",
        "M50 4A46 46 0 1 1 49.99 4Z",
        "M20 6H80Q94 6 94 20V80Q94 94 80 94H20Q6 94 6 80V20Q6 6 20 6Z",
    ];

    /// <summary>The logo from a data pack, which replaces the drawing.</summary>
    public PhotoRecipe? Photo { get; init; }

    internal override bool IsWaiting => Photo?.IsWaiting == true;

    /// <summary>The first letters of the words of a name, two or three of them: "National Cup" is NC.</summary>
    public static string LettersOf(string name)
    {
        var words = name.Split([' ', '-'], StringSplitOptions.RemoveEmptyEntries).Where(word => char.IsLetterOrDigit(word[0])).ToList();
        return words.Count switch
        {
            0 => "",
            1 => words[0][..Math.Min(2, words[0].Length)].ToUpperInvariant(),
            _ => string.Concat(words.Take(3).Select(word => char.ToUpperInvariant(word[0]))),
        };
    }

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        if (Photo?.TryDraw(canvas, width, height) == true)
            return;
        var sketch = new Sketch(canvas);
        using var box = sketch.Fit(0, 0, 100, 100, width, height);
        var picks = new Picks(CompetitionId * 29L + 3);
        var ground = Shade.Of(picks.From<string>(Grounds));
        var outline = picks.From<string>(Outlines);
        sketch.Fill(outline, ground);
        sketch.Stroke(outline, Shade.Chalk, 5);
        sketch.Fill("M26 67.500H74V72.500H26Z", Shade.Gold);
        sketch.Centred(Letters, 50, 60, 38, 900, Shade.Chalk, -2, widest: 62);
    }
}
