using Zor.Core;

namespace ME;

/// <summary>Nobody is on the pitch to hear of a kick-off, to judge offsides and fouls or to show cards.</summary>
[Pending("The referee, the linesmen and the physio; offsides, fouls and cards.")]
internal static class MissingOfficials
{
    public static void Alert(alerts type) => _ = type;

    /// <summary>How long the referee takes to the place of a foul.</summary>
    public static float RunToFoul(v3d foulPos)
    {
        _ = foulPos;
        return 0f;
    }
}
