namespace Zor.Desktop;

/// <summary>The kinds of events in a match. Events of the same minute are listed in this order.</summary>
public enum MatchEventType
{
    Goal = 0,
    Assist = 1,
    Injury = 2,
    YellowCard = 3,
    RedCard = 4,
    Sub = 5,

    /// <summary>A kick of a shoot-out.</summary>
    PenaltyScored = 6,
    PenaltyMissed = 7,
}
