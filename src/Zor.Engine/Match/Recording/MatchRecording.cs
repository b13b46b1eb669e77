namespace ME;

/// <summary>A stretch of a match, state by state, to be watched again when the match itself has long gone on or is over.</summary>
public sealed class MatchRecording
{
    private const int Mark = 0x5A4D;

    /// <summary>More bytes than any state takes.</summary>
    private const int LongestState = 1 << 22;

    /// <summary>
    /// The longest part of a state that is recorded at once, in seconds. A match soon drops how its men moved, so a long state such as the
    /// walk to the tunnel is recorded in parts.
    /// </summary>
    private const float LongestPart = 20f;

    private readonly List<RecordedState> states = [];

    /// <summary>The match time up to which everything has been recorded.</summary>
    private float? next;

    public IReadOnlyList<RecordedState> States => states;

    public float Start => states.Count == 0 ? 0f : states[0].Header.Time;

    public float End => states.Count == 0 ? 0f : states[^1].Header.NextTime;

    /// <summary>Records what has been shown since the last call.</summary>
    public void Follow(cMatch match)
    {
        next ??= match.Shown.time;
        foreach (var state in match.stateHistory)
        {
            float from = MathF.Max(next.Value, state.time);
            while (from < state.nextStateTime && MathF.Min(from + LongestPart, state.nextStateTime) is var to && to <= match.liveMatchTime)
            {
                states.Add(RecordedState.Of(match, state, from, to));
                next = from = to;
            }
        }
    }

    /// <summary>The state in which a moment lies; the first or the last for one outside.</summary>
    public RecordedState At(float time) => states.FindLast(state => state.Header.Time <= time) ?? states[0];

    public void Save(Stream file)
    {
        var head = new StateWriter();
        head.Word(Mark);
        head.Word(states.Count);
        file.Write(head.ToArray());
        foreach (var state in states)
        {
            byte[] packet = state.ToBytes();
            var length = new StateWriter();
            length.Word(packet.Length >> 16);
            length.Word(packet.Length);
            file.Write(length.ToArray());
            file.Write(packet);
        }
    }

    /// <exception cref="InvalidDataException">It is no recording, or a part of one.</exception>
    public static MatchRecording Load(Stream file)
    {
        if (Word() != Mark)
            throw new InvalidDataException("This is no recording of a match.");
        var recording = new MatchRecording();
        int count = Word();
        try
        {
            for (int i = 0; i < count; i++)
                recording.states.Add(RecordedState.Read(Bytes((Word() << 16) | Word())));
        }
        catch (Exception fault) when (fault is IndexOutOfRangeException or ArgumentOutOfRangeException)
        {
            throw new InvalidDataException("The recording is damaged.", fault);
        }
        return recording;

        int Word() => new StateReader(Bytes(2)).unsquish();

        byte[] Bytes(int length)
        {
            byte[] bytes = new byte[length is >= 0 and <= LongestState ? length : 0];
            return file.ReadAtLeast(bytes, bytes.Length, throwOnEndOfStream: false) == length
                ? bytes
                : throw new InvalidDataException("The recording ends too early.");
        }
    }
}
