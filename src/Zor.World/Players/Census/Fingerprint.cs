namespace Zor.World;

/// <summary>Combines many values into one number, so that two long lists of values can be compared quickly.</summary>
public sealed class Fingerprint
{
    private const ulong Prime = 1099511628211;

    private ulong hash = 14695981039346656037;

    public void Add(long value) => hash = unchecked((hash ^ (ulong)value) * Prime);

    public void Add(string text)
    {
        foreach (char letter in text)
            Add(letter);
    }

    public override string ToString() => hash.ToString("x16", CultureInfo.InvariantCulture);
}
