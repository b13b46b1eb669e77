namespace Zor.World;

/// <summary>Chooses between texts that could stand for each other: one whose claim holds, and that has not been used for a year.</summary>
public static partial class Wordings
{
    private const int DaysUntilNew = 365;

    private static OrderedDictionary<string, DateTime> LastSaid => Game.GetInstance().LastSaid;

    /// <summary>Settles with which of its texts a template is written. Of the chosen one, lines after the first that do not hold are left out.</summary>
    public static MessageTemplate Choose(MessageTemplate template, Moment now)
    {
        template.StringToUse = Draw([.. template.TextStrings.Select(wording => wording.value[0])], now);
        var lines = template.TextStrings[template.StringToUse].value;
        lines.RemoveAll(line => line != lines[0] && !Claims.Holds(TextKey.Unchecked(line), now));
        lines.ForEach(Note);
        return template;
    }

    /// <summary>One draw, however many there are to choose from.</summary>
    /// <returns>The place of the chosen one among them.</returns>
    public static int Draw(IReadOnlyList<string> texts, Moment now)
    {
        var fitting = Enumerable.Range(0, texts.Count).Where(i => Claims.Holds(TextKey.Unchecked(texts[i]), now)).ToList();
        if (fitting.Count == 0)
        {
            Debug.LogError($"None of these is true now: {string.Join(", ", texts)}");
            fitting = [.. Enumerable.Range(0, texts.Count)];
        }
        var unused = fitting.FindAll(i => !IsUsed(texts[i]));
        if (unused.Count == 0)
            unused = [fitting.MinBy(i => LastSaid.IndexOf(texts[i]))];
        int chosen = unused[Game.RandomRange(0, unused.Count)];
        Note(texts[chosen]);
        return chosen;
    }

    /// <summary>Whether it has been read in the last year.</summary>
    public static bool IsUsed(string text) =>
        LastSaid.TryGetValue(text, out var day) && (Game.GetInstance().CurrentDate - day).TotalDays < DaysUntilNew;

    /// <summary>The latest stands last.</summary>
    private static void Note(string text)
    {
        LastSaid.Remove(text);
        LastSaid.Add(text, Game.GetInstance().CurrentDate);
    }
}
