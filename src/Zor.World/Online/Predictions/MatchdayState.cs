namespace Zor.World;

/// <summary>The state of the user's predictions for a match day.</summary>
public enum MatchdayState
{
    CanPredict,
    MissedPredictionWindow,

    /// <summary>Predictions are not open yet: they open on the day of the match day before.</summary>
    WaitUntilCanPredict,
    PredictedAwaitingResults,
    PredictedAndLost,
    CanClaim,
    Claimed,
}
