namespace ME;

/// <summary>How a person moves and turns during a recorded state.</summary>
public sealed class RecordedLine
{
    private const float LongestStretch = 2f;

    private readonly List<cRunSection> run = [];
    private readonly List<cRotSection> turn = [];
    private float stop,
        turnStop;

    private RecordedLine() { }

    /// <summary>Stands for a person who is not there.</summary>
    public static RecordedLine None { get; } = new() { run = { default } };

    /// <param name="person">Who it is.</param>
    /// <param name="rot">His turns from then on.</param>
    /// <param name="from">When the state starts.</param>
    /// <param name="to">When the next one does.</param>
    public static RecordedLine Of(cPerson person, cRot rot, float from, float to)
    {
        var line = new RecordedLine { stop = to, turnStop = rot.stop };
        // A section that began earlier is cut off at the start of the state. When one ends just then, the next one counts: the speed of the
        // earlier one would carry him off.
        var sections = person.newRun.sections;
        int first = sections.IndexAt(from);
        var begun = sections[first];
        float since = MathF.Max(from - begun.t, 0f);
        line.run.Add(new(from, begun.PositionAfter(since), begun.VelocityAfter(since), begun.acc));
        for (int i = first + 1; i < sections.Count; i++)
            if (sections[i].t < to)
                line.run.Add(sections[i]);
        line.Refresh(to);
        for (int i = 0; i < rot.numSections; i++)
            line.turn.Add(rot[i]);
        return line;
    }

    /// <summary>Splits long sections. Speeds are stored in sixteenths, so that over a long way the position would drift off.</summary>
    private void Refresh(float to)
    {
        for (int i = 0; i < run.Count; i++)
        {
            float end = i + 1 < run.Count ? run[i + 1].t : to;
            if (end - run[i].t > LongestStretch)
                run.Insert(
                    i + 1,
                    new(run[i].t + LongestStretch, run[i].PositionAfter(LongestStretch), run[i].VelocityAfter(LongestStretch), run[i].acc)
                );
        }
    }

    public v3d PositionAt(float time)
    {
        var section = run.FindLast(section => section.t <= time);
        return section == default ? run[0].pos : section.PositionAfter(MathF.Min(time, stop) - section.t);
    }

    /// <param name="since">Seconds since the state began.</param>
    public float AngleAt(float since)
    {
        if (turn.Count == 0)
            return 0f;
        float time = turnStop > 0f ? Math.Clamp(since, 0f, turnStop) : MathF.Max(since, 0f);
        int at = Math.Max(0, turn.FindLastIndex(section => section.t <= time));
        return cRot.clamp(turn[at].AngleAfter(time - turn[at].t));
    }

    public void Write(StateWriter stream)
    {
        Write(stream, run[0]);
        stream.Word(run.Count);
        stream.Float(stop);
        run.ForEach(section => Write(stream, section));
        stream.Word(turn.Count);
        stream.Float(turnStop);
        stream.Word(0);
        foreach (var section in turn)
        {
            stream.Float(section.t);
            stream.Float(section.ang);
            stream.Float(section.vel);
            stream.Float(section.acc);
            stream.Word(0);
        }
    }

    public static RecordedLine Read(StateReader stream)
    {
        var line = new RecordedLine();
        // The first section is stored once more here, for readers that only want to know where he starts. Whoever stands still may have no
        // other.
        var start = ReadSection(stream);
        int sections = stream.unsquish();
        line.stop = stream.unsquishFloat();
        for (int i = 0; i < sections; i++)
            line.run.Add(ReadSection(stream));
        if (sections == 0)
            line.run.Add(start);
        int turns = stream.unsquish();
        line.turnStop = stream.unsquishFloat();
        stream.unsquish();
        for (int i = 0; i < turns; i++)
        {
            line.turn.Add(new(stream.unsquishFloat(), stream.unsquishFloat(), stream.unsquishFloat(), stream.unsquishFloat()));
            stream.unsquish();
        }
        return line;
    }

    private static void Write(StateWriter stream, cRunSection section)
    {
        stream.Float(section.t);
        stream.V2d(section.pos);
        stream.V2d(section.vel);
        stream.V2d(section.acc);
    }

    private static cRunSection ReadSection(StateReader stream) =>
        new(stream.unsquishFloat(), stream.unsquishV2d(), stream.unsquishV2d(), stream.unsquishV2d());
}
