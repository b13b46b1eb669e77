namespace Zor.World;

/// <summary>How it stands with the user's predictions.</summary>
public enum MatchdayState
{
    /// <summary>No match day of the league lies ahead.</summary>
    NothingToPredict,
    CanPredict,
    PredictedAwaitingResults,
    CanClaim,
}
