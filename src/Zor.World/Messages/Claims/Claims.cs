namespace Zor.World;

/// <summary>What texts say about the world. A text is chosen only where that is so.</summary>
/// <remarks>
/// One line for each text, beside its kind. All that players and the user say to each other has one; elsewhere a text
/// without a line claims nothing.
/// </remarks>
public static partial class Claims
{
    private static Dictionary<TextKey, Func<Moment, bool>> ByText => field ??= new(Conversations.Concat(Answers).Concat(Letters));

    public static bool IsStated(TextKey text) => ByText.ContainsKey(text);

    public static bool Holds(TextKey text, Moment now) => !ByText.TryGetValue(text, out var claim) || claim(now);

    /// <summary>It says nothing that could be otherwise.</summary>
    private static bool Nothing(Moment now) => true;
}
