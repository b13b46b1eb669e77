namespace ME;

/// <summary>The kinds of event that highlights and the analysis of a match distinguish.</summary>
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
