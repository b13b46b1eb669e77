namespace Zor.Desktop;

/// <summary>What a routine waits for before its next step.</summary>
public readonly record struct Wait
{
    private enum Kind
    {
        Frame,
        EndOfFrame,
        Rest,
        Seconds,
        RealSeconds,
    }

    private readonly Kind kind;
    private readonly double seconds;

    private Wait(Kind kind, double seconds = 0) => (this.kind, this.seconds) = (kind, seconds);

    public static Wait NextFrame => new(Kind.Frame);

    /// <summary>Waits until all other routines have taken their step in the frame.</summary>
    public static Wait EndOfFrame => new(Kind.EndOfFrame);

    /// <summary>Waits for the next frame, but does not ask for one: another routine or the player's input does.</summary>
    public static Wait Rest => new(Kind.Rest);

    /// <summary>Waits for seconds of game time, which can stand still.</summary>
    public static Wait Seconds(double seconds) => new(Kind.Seconds, seconds);

    public static Wait RealSeconds(double seconds) => new(Kind.RealSeconds, seconds);

    internal bool AtEnd => kind == Kind.EndOfFrame;

    internal bool IsRest => kind == Kind.Rest;

    /// <summary>The time on the clock at which this wait ends.</summary>
    internal double Due(Routines clock) =>
        seconds
        + (
            kind == Kind.Seconds ? clock.Time
            : kind == Kind.RealSeconds ? clock.RealTime
            : 0
        );

    internal bool IsOver(Routines clock, double due) =>
        kind switch
        {
            Kind.Seconds => clock.Time >= due - Routines.Grain,
            Kind.RealSeconds => clock.RealTime >= due - Routines.Grain,
            _ => true,
        };
}
