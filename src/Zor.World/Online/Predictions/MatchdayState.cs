namespace Zor.World;

/// <summary>How it stands with the user's predictions for a match day.</summary>
public enum MatchdayState
{
    CanPredict,
    MissedPredictionWindow,

    /// <summary>The match day before has not begun.</summary>
    WaitUntilCanPredict,
    PredictedAwaitingResults,
    PredictedAndLost,
    CanClaim,
    Claimed,
}
