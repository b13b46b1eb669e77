using System.Collections;

namespace Zor.World;

/// <summary>A list in a record of its own, which is how saves store it.</summary>
public abstract class SavedList<T> : IEnumerable<T>
{
    public List<T> List { get; set; } = [];

    public T this[int index]
    {
        get => List[index];
        set => List[index] = value;
    }

    public void Add(T item) => List.Add(item);

    public void Insert(int index, T item) => List.Insert(index, item);

    public int Count() => List.Count;

    public bool Contains(T item) => List.Contains(item);

    public int IndexOf(T item) => List.IndexOf(item);

    public void RemoveAt(int index) => List.RemoveAt(index);

    public IEnumerator<T> GetEnumerator() => List.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
