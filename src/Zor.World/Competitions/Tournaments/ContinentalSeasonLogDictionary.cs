namespace Zor.World;

/// <summary>The winners of one continental competition by season id.</summary>
public sealed class ContinentalSeasonLogDictionary
{
    public OrderedDictionary<string, short> Dictionary { get; set; } = [];

    public short this[string key]
    {
        get => Dictionary[key];
        set => Dictionary[key] = value;
    }

    public void Add(string key, short value) => Dictionary[key] = value;

    public void Remove(string key) => Dictionary.Remove(key);

    public int Count() => Dictionary.Count;

    public bool ContainsKey(string key) => Dictionary.ContainsKey(key);

    public IEnumerable<string> Keys() => Dictionary.Keys;
}
