namespace Zor.World;

/// <remarks>What the user's manager says to the press before a match.</remarks>
public static partial class Messages
{
    /// <summary>The quotes that fit each message. Some of them only make sense before a match against rivals.</summary>
    // csharpier-ignore
    private static readonly Dictionary<MessageID, int[]> QuotesBefore = new()
    {
        [MessageID.Randev_BigGame_1_RivalsA] = QuotesAboutRivals,
        [MessageID.Randev_BigGame_2_RivalsB] = QuotesAboutRivals,
        [MessageID.Randev_BigGame_3_RivalsC] = QuotesAboutRivals,
        [MessageID.Randev_BigGame_4_RivalsD] = QuotesAboutRivals,
        [MessageID.Randev_BigGame_5_SimilarA] = [0, 1, 8, 9, 14, 15, 17],
        [MessageID.Randev_BigGame_6_SimilarB] = [3, 12, 16, 18, 19, 20],
        [MessageID.Randev_BigGame_7_GenericA] = [2, 4, 5, 6, 7, 10, 13, 15, 17],
        [MessageID.Randev_BigGame_8_GenericB] = [2, 4, 5, 6, 7, 10, 13, 15, 17],
    };

    private static int[] QuotesAboutRivals => [.. Enumerable.Range(0, 18)];

    /// <summary>A quote for a message; empty for messages without one.</summary>
    public static string GetRandomManagerQuote(MessageID id)
    {
        if (!QuotesBefore.TryGetValue(id, out int[]? known))
            return "";
        var quotes = Array.ConvertAll(known, KeyOf);
        return Translation.GetText(quotes[Wordings.Draw([.. quotes.Select(quote => quote.Name)], new Moment())]);
    }

    [TextFamily("randev-manager-quote-", "00..20")]
    private static TextKey KeyOf(int quote) => "randev-manager-quote-" + quote.ToString("00", CultureInfo.InvariantCulture);
}
