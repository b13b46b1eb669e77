using System.Runtime.InteropServices;

namespace ME;

/// <summary>Saved parts of many time lines, each from a match time on, stored one behind the other.</summary>
public sealed class KeptLines<T>
    where T : struct, ITimeSection
{
    private readonly List<T> sections = [];
    private readonly List<Range> lines = [];

    /// <summary>The saved part of a time line, by its place in the order in which the lines were added.</summary>
    public ReadOnlySpan<T> this[int line] => CollectionsMarshal.AsSpan(sections)[lines[line]];

    public void Clear()
    {
        sections.Clear();
        lines.Clear();
    }

    public void Add(in SectionList<T> line, float time)
    {
        int start = sections.Count;
        sections.AddRange(line.From(time));
        lines.Add(start..sections.Count);
    }
}
