namespace ME;

/// <summary>The kinds of event that a match is remembered by.</summary>
public enum MatchEventType
{
    Goal,
    Pass,
    Tackle,
    Shot,
    Intercept,
    Cross,
    Dribble,
    Clearance,
    FailedTackle,
    Smother,
    Penalty,
    Incident,
    Injury,
    AerialChallenge,
    KickOff,
    HalfStart,
    None,
}
