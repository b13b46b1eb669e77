using System.Runtime.CompilerServices;

namespace ME;

/// <summary>
/// The sections of a time line in the order of their starts. It is a struct for speed, since nearly all that happens in a match begins with
/// a look at one; a copy would write into the same array.
/// </summary>
public struct SectionList<T>
    where T : struct, ITimeSection
{
    /// <summary>A search looks at this many of the newest sections one by one before it starts halving the rest.</summary>
    private const int StepsBack = 20;

    private T[] items = [];
    private int first;

    /// <summary>
    /// The latest start of a section that is followed by one with an earlier start. Starts are sums of floats, so two that are meant to be
    /// the same can differ by a hair.
    /// </summary>
    private float latestSlip = float.NegativeInfinity;

    public SectionList() { }

    public int Count { get; private set; }

    private readonly ReadOnlySpan<T> All => items.AsSpan(first, Count);

    public readonly ref T this[int index] => ref items[first + index];

    public readonly ref T Last => ref items[first + Count - 1];

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Add(in T section)
    {
        if (Count > 0 && section.Start < Last.Start)
            latestSlip = MathF.Max(latestSlip, Last.Start);
        if (first + Count == items.Length)
            MakeRoom();
        items[first + Count++] = section;
    }

    public void RemoveLast() => Count--;

    /// <summary>Drops the sections that are over by a time; the last one stays.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public bool DropBefore(float time)
    {
        int before = Count;
        while (Count > 1 && time > this[1].Start)
        {
            first++;
            Count--;
        }
        return Count < before;
    }

    /// <summary>Drops the sections that start at a time or later; the first one stays.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void DropFrom(float time)
    {
        while (Count > 1 && Last.Start >= time)
            Count--;
    }

    /// <summary>Drops the sections that start after a time; the first one stays.</summary>
    public void DropAfter(float time)
    {
        while (Count > 1 && Last.Start > time)
            Count--;
    }

    public void Clear()
    {
        first = 0;
        Count = 0;
    }

    /// <summary>Copies another list, with no more room than it needs, since thousands of copies are kept.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void CopyFrom(in SectionList<T> other)
    {
        first = 0;
        Count = other.Count;
        latestSlip = other.latestSlip;
        if (items.Length < Count)
            items = new T[Count];
        other.All.CopyTo(items);
    }

    /// <summary>The sections that start at a time or later.</summary>
    public readonly ReadOnlySpan<T> From(float time)
    {
        int from = Count;
        while (from > 0 && this[from - 1].Start >= time)
            from--;
        return All[from..];
    }

    /// <summary>
    /// Puts sections back that <see cref="From"/> gave for the same time, in place of those that start then or later now.
    /// </summary>
    public void Restore(ReadOnlySpan<T> kept, float time)
    {
        int before = Count - From(time).Length;
        // A line is never empty.
        Count = kept.Length == 0 ? Math.Max(before, 1) : before;
        foreach (ref readonly var section in kept)
            Add(section);
    }

    /// <summary>The section of a short plan in force at a time; for a time before all of them, the last section.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public readonly ref T During(float time)
    {
        int i = first + Count - 1;
        while (i > first && items[i].Start > time)
            i--;
        return ref items[i].Start > time ? ref Last : ref items[i];
    }

    /// <summary>The last section that has started by a time, or the first before any has.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public readonly int IndexAt(float time)
    {
        int to = Count - 1;
        if (items[first + to].Start <= time)
            return to;
        return IndexBefore(time, to);
    }

    private readonly int IndexBefore(float time, int to)
    {
        int from = 0;
        // Nearly every time asked for is close to the newest section. Before latestSlip sections are out of order, so the result depends on
        // the way of searching, and only halving is used.
        if (time >= latestSlip)
        {
            for (int nearest = Math.Max(to - StepsBack, 0); to > nearest; to--)
            {
                if (items[first + to - 1].Start <= time)
                    return to - 1;
            }
        }
        while (from < to - 1)
        {
            int middle = (from + to) / 2;
            if (this[middle].Start <= time)
                from = middle;
            else
                to = middle;
        }
        return from;
    }

    /// <summary>
    /// Like <see cref="IndexAt"/>, but in the newer half of the line a time on a border still belongs to the section that ends there.
    /// Speeds go by this.
    /// </summary>
    public readonly int IndexAtOrEnding(float time)
    {
        int i = IndexAt(time);
        while (i > 0 && this[i].Start == time && !IsNearerStart(time))
            i--;
        return i;
    }

    private readonly bool IsNearerStart(float time) => time - this[0].Start < this[Count - 1].Start - time;

    private void MakeRoom()
    {
        var target = first > items.Length / 2 ? items : new T[Math.Max(1, items.Length * 2)];
        Array.Copy(items, first, target, 0, Count);
        items = target;
        first = 0;
    }
}
