namespace Zor.World;

/// <remarks>
/// Chooses the texts of messages that come often, so that they differ. A text can have alternatives with the same key and "-2", "-3" and so
/// on, which take turns. No random numbers are drawn, so the career does not depend on the texts.
/// </remarks>
public static partial class Wordings
{
    private const int DaysInMind = 30;

    /// <summary>Texts that only state facts, and always in the same words.</summary>
    private static readonly HashSet<string> Facts =
    [
        .. new TextKey[]
        {
            "loan-bid-waits",
            "msg-loan-bid-accepted-a",
            "msg-loan-bid-accepted-player-deciding-a",
            "msg-loan-bid-recieved-a",
            "msg-loan-bid-recieved-plays",
            "msg-loan-bid-sent-a",
            "msg-loan-contract-accepted-a",
            "msg-outgoing-pending-transfer-created-a",
            "msg-player-banned-from-last-match-a",
            "msg-player-banned-from-last-match-single-a",
            "msg-player-injured-from-last-match-a",
            "msg-player-injured-from-training-a",
            "msg-player-long-term-injured-a",
            "msg-player-released-a",
            "msg-player-retired-a",
            "msg-players-low-fitness-1-a",
            "msg-players-low-fitness-2-a",
            "msg-scout-first-leg",
            "msg-scout-met",
            "msg-scout-next-opposition-b",
            "msg-scout-next-opposition-today",
            "msg-sent-off-pre-season-a",
            "msg-transfer-bid-accepted-a",
            "msg-transfer-bid-recieved-a",
            "msg-transfer-bid-sent-a",
            "msg-transfer-bid-withdrawn-2-a",
            "msg-transfer-caused-lineup-change-a",
            "msg-transfer-contract-accepted-a",
            "msg-transfer-contract-negotiations-a",
            "msg-transfer-contract-received-a",
            "msg-transfer-renewed-contract-accepted-a",
            "msg-transfer-shortlist-bid-cancelled-a",
            "msg-transfer-shortlist-bid-completed-a",
            "msg-transfer-shortlist-bid-recieved-1-a",
            "msg-transfer-shortlist-bid-recieved-2-a",
        }.Select(text => text.Name),
    ];

    public static bool IsFact(string text) => Facts.Contains(text);

    /// <summary>Chooses an alternative for each line of a message, and leaves out the lines that are not true.</summary>
    public static void Freshen(MessageTemplate template, Moment now)
    {
        // The lines of conversations were chosen before.
        if (template.Type == Constants.CONST_MESSAGE_TYPE_EVENT)
            return;
        var lines = template.Lines;
        for (int place = lines.Count - 1; place >= 0; place--)
        {
            if (IsFact(lines[place]) || !Translation.Has(TextKey.Unchecked(lines[place])))
                continue;
            var ways = WaysToSay(lines[place], now);
            if (ways.Count == 0)
                lines.RemoveAt(place);
            else
                lines[place] = Oldest(ways);
        }
    }

    /// <summary>Chooses an alternative for a player's line without drawing a random number.</summary>
    /// <returns>Null when no alternative is true.</returns>
    public static TextKey? Next(TextKey text, Moment now) =>
        WaysToSay(text.Name, now) is { Count: > 0 } ways ? TextKey.Unchecked(Oldest(ways)) : null;

    /// <summary>The alternative that was used longest ago. It counts as used from now on.</summary>
    private static string Oldest(List<string> ways)
    {
        string oldest = ways.MinBy(LastSaid.IndexOf)!;
        Note(oldest);
        return oldest;
    }

    /// <summary>Chooses the true remark that was used longest ago.</summary>
    /// <param name="remarks">The remarks, the most important first.</param>
    /// <returns>One remark, or none when the user has read all of them recently.</returns>
    public static IEnumerable<string> Fresh(IEnumerable<TextKey> remarks, Moment now) =>
        remarks.SelectMany(remark => WaysToSay(remark.Name, now)).Where(way => !IsInMind(way)).OrderBy(LastSaid.IndexOf).Take(1);

    /// <summary>The place of the true text that was used longest ago.</summary>
    public static int NextOf(IReadOnlyList<string> texts, Moment now) =>
        Enumerable.Range(0, texts.Count).Where(i => Claims.Holds(TextKey.Unchecked(texts[i]), now)).MinBy(i => LastSaid.IndexOf(texts[i]));

    private static List<string> WaysToSay(string text, Moment now)
    {
        List<string> ways = [text];
        while (Translation.Has(TextKey.Unchecked($"{text}-{ways.Count + 1}")))
            ways.Add($"{text}-{ways.Count + 1}");
        return ways.FindAll(way => Claims.Holds(TextKey.Unchecked(way), now));
    }

    private static bool IsInMind(string text) =>
        LastSaid.TryGetValue(text, out var day) && (Game.GetInstance().CurrentDate - day).TotalDays < DaysInMind;
}
