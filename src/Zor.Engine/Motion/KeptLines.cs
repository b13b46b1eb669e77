using System.Runtime.InteropServices;

namespace ME;

/// <summary>Saved parts of many time lines, each from a match time on, stored one behind the other.</summary>
public sealed class KeptLines<T>
    where T : struct, ITimeSection
{
    private readonly List<T> sections = [];

    /// <summary>Where each line ends; the next one starts there.</summary>
    private readonly List<int> ends = [];

    /// <summary>The saved part of a time line, by its place in the order in which the lines were added.</summary>
    public ReadOnlySpan<T> this[int line] => CollectionsMarshal.AsSpan(sections)[(line == 0 ? 0 : ends[line - 1])..ends[line]];

    public void Clear()
    {
        sections.Clear();
        ends.Clear();
    }

    public void Add(in SectionList<T> line, float time)
    {
        sections.AddRange(line.From(time));
        ends.Add(sections.Count);
    }

    /// <summary>Adds a line that has nothing from then on.</summary>
    public void AddEmpty() => ends.Add(sections.Count);
}
