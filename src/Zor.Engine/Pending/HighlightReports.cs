using Zor.Core;

namespace ME;

/// <summary>Finds no moment worth showing, and draws nothing for it.</summary>
[Pending("The look-ahead that finds highlights, and the queue of the players' animations.")]
internal static class HighlightReports
{
    public static void Check(cMatch match) => _ = match;
}
