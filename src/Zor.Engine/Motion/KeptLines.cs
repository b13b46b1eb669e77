using System.Runtime.InteropServices;

namespace ME;

/// <summary>What many time lines held from a match time on, one behind the other.</summary>
public sealed class KeptLines<T>
    where T : struct, ITimeSection
{
    private readonly List<T> sections = [];
    private readonly List<Range> lines = [];

    /// <summary>What was kept of a line, by its place in the order in which they came.</summary>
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
