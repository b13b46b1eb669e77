namespace Zor.World;

/// <summary>The conditions under which texts are true. A text is only used while its condition holds.</summary>
/// <remarks>
/// There is one line for each text, grouped by kind. Every text in conversations between players and the user needs one. Other texts
/// without a line are always true.
/// </remarks>
public static partial class Claims
{
    private static Dictionary<TextKey, Func<Moment, bool>> ByText => field ??= new(Conversations.Concat(Answers).Concat(Letters));

    public static bool IsStated(TextKey text) => ByText.ContainsKey(text);

    public static bool Holds(TextKey text, Moment now) => !ByText.TryGetValue(text, out var claim) || claim(now);

    /// <summary>The condition for texts that are always true.</summary>
    private static bool Nothing(Moment now) => true;
}
