namespace Zor.Desktop;

/// <summary>What happens in a match. Within one minute it is told in this order.</summary>
public enum MatchEventType
{
    Goal = 0,
    Assist = 1,
    Injury = 2,
    YellowCard = 3,
    RedCard = 4,
    Sub = 5,

    /// <summary>In a shoot-out.</summary>
    PenaltyScored = 6,
    PenaltyMissed = 7,
}
