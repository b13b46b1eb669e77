namespace Zor.World;

/// <summary>What can be shown or left out on a page of the match's statistics.</summary>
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
