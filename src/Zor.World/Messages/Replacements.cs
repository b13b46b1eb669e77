namespace Zor.World;

/// <summary>What the placeholders of a message stand for. Whoever names a value first is right.</summary>
public sealed class Replacements : OrderedDictionary<string, string>
{
    public Replacements Offer(string value, params ReadOnlySpan<string> names)
    {
        foreach (string name in names)
            TryAdd(name, value);
        return this;
    }
}
