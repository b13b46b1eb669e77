namespace Zor.World;

/// <summary>The values for the placeholders of a message. The first value offered for a placeholder is used.</summary>
public sealed class Replacements : OrderedDictionary<string, string>
{
    /// <summary>
    /// A brace followed by an invisible character. Braces in values are replaced by it, so that a club called "{Date}" keeps its name.
    /// </summary>
    private const string OwnBrace = "{\u2060";

    public void Offer(Replacements? others)
    {
        foreach (var (name, value) in others ?? [])
            TryAdd(name, value);
    }

    public Replacements Offer(string value, params ReadOnlySpan<string> names)
    {
        value = value.Replace("{", OwnBrace, StringComparison.Ordinal);
        foreach (string name in names)
            TryAdd(name, value);
        return this;
    }
}
