namespace Zor.Desktop;

/// <summary>
/// Keeps values up to a total size. The ones that have not been used for longest are dropped first. Safe to use from any thread.
/// </summary>
public sealed class LeastUsedCache<TKey, TValue>(long limit, Func<TValue, long> sizeOf)
    where TKey : notnull
{
    private readonly Dictionary<TKey, LinkedListNode<(TKey Key, TValue Value)>> places = [];
    private readonly LinkedList<(TKey Key, TValue Value)> byUse = [];
    private readonly Lock gate = new();

    /// <summary>The sizes of all values held, together.</summary>
    public long Size { get; private set; }

    public int Count => places.Count;

    public bool TryGet(TKey key, out TValue value)
    {
        lock (gate)
        {
            if (!places.TryGetValue(key, out var place))
            {
                value = default!;
                return false;
            }
            byUse.Remove(place);
            byUse.AddFirst(place);
            value = place.Value.Value;
            return true;
        }
    }

    /// <summary>Adds a value unless the key already has one, and returns the value that is kept.</summary>
    public TValue Add(TKey key, TValue value)
    {
        lock (gate)
        {
            if (places.TryGetValue(key, out var place))
                return place.Value.Value;
            places[key] = byUse.AddFirst((key, value));
            Size += sizeOf(value);
            Shrink(limit);
            return value;
        }
    }

    /// <summary>Drops the values that have not been used for longest, until the total size is no more than this.</summary>
    public void Shrink(long size)
    {
        lock (gate)
            while (Size > size && byUse.Last is { } last)
                Drop(last);
    }

    public bool Remove(TKey key)
    {
        lock (gate)
        {
            if (!places.TryGetValue(key, out var place))
                return false;
            Drop(place);
            return true;
        }
    }

    /// <summary>Removes every entry whose key and value fit.</summary>
    public void RemoveWhere(Func<TKey, TValue, bool> fits)
    {
        lock (gate)
        {
            for (var place = byUse.First; place is not null; )
            {
                var next = place.Next;
                if (fits(place.Value.Key, place.Value.Value))
                    Drop(place);
                place = next;
            }
        }
    }

    private void Drop(LinkedListNode<(TKey Key, TValue Value)> place)
    {
        byUse.Remove(place);
        places.Remove(place.Value.Key);
        Size -= sizeOf(place.Value.Value);
    }
}
