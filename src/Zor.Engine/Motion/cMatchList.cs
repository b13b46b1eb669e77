namespace ME;

/// <summary>A value that changes in steps over the match, each step in force until the next.</summary>
public sealed class cMatchList<T>(SimTime sim)
    where T : struct, ITimeSection
{
    private SectionList<T> sections = new();

    /// <summary>No step starts later than this, not even one that was dropped.</summary>
    private float latestStart = float.NegativeInfinity;

    public int Count => sections.Count;

    public void Add(in T section)
    {
        sections.Add(section);
        latestStart = MathF.Max(latestStart, section.Start);
    }

    /// <summary>The step in force at a time from now, or the first one if none has begun.</summary>
    public ref readonly T getSection(float time) => ref sections[sections.IndexAt(sim.now + time)];

    /// <summary>Drops what was to start at a time from now or later, but never the first step.</summary>
    public void chopEnd(float time) => sections.DropFrom(sim.now + time);

    /// <summary>Saves the steps from a match time on together with those of other time lines.</summary>
    public void Keep(KeptLines<T> lines, float time)
    {
        // Most lists have nothing new, and then their steps need not even be fetched from memory.
        if (latestStart < time)
            lines.AddEmpty();
        else
            lines.Add(sections, time);
    }

    public void Restore(ReadOnlySpan<T> kept, float time) => sections.Restore(kept, time);

    public ref readonly T Last => ref sections.Last;
}
