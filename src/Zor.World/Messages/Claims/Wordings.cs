namespace Zor.World;

/// <summary>Chooses between texts with the same purpose: one that is true and was not used for a year.</summary>
public static partial class Wordings
{
    private const int DaysUntilNew = 365;

    private static OrderedDictionary<string, DateTime> LastSaid => Game.GetInstance().LastSaid;

    /// <summary>Chooses the wording of a template. Lines after the first are left out if they are not true.</summary>
    public static MessageTemplate Choose(MessageTemplate template, Moment now)
    {
        template.StringToUse = Draw([.. template.TextStrings.Select(wording => wording.value[0])], now);
        var lines = template.TextStrings[template.StringToUse].value;
        lines.RemoveAll(line => line != lines[0] && !Claims.Holds(TextKey.Unchecked(line), now));
        lines.ForEach(Note);
        return template;
    }

    /// <summary>Chooses a text with a single random number, however many texts there are.</summary>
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

    /// <summary>Whether a text was used in the last year.</summary>
    public static bool IsUsed(string text) =>
        LastSaid.TryGetValue(text, out var day) && (Game.GetInstance().CurrentDate - day).TotalDays < DaysUntilNew;

    /// <summary>Notes that a text was used today. The latest one stands last.</summary>
    private static void Note(string text)
    {
        LastSaid.Remove(text);
        LastSaid.Add(text, Game.GetInstance().CurrentDate);
    }
}
