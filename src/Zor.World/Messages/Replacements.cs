namespace Zor.World;

/// <summary>What the placeholders of a message stand for. Whoever names a value first is right.</summary>
public sealed class Replacements : OrderedDictionary<string, string>
{
    /// <summary>A brace and a sign that nobody sees, so that a club called "{Date}" keeps its name.</summary>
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
