namespace Zor.World;

/// <summary>The kinds of events that the user can show or hide on a page of match statistics.</summary>
public enum StatsKind
{
    ShortPass,
    NormalPass,
    LongPass,
    ThroughPass,
    Cross,
    Tackle,
    FailedTackle,
    Intercept,
    Incident,
    AerialChallenge,
    Goal,
    OnTarget,
    OffTarget,
    Blocked,
    Dribble,
}
