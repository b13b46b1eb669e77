namespace Zor.World;

/// <summary>The matches of one day that the user predicts together.</summary>
/// <param name="Made">The user's predictions; null when he has made none.</param>
/// <param name="Opens">The first day on which he can make them.</param>
public sealed record PredictorMatchday(IReadOnlyList<Fixture> Fixtures, MatchdayPredictions? Made, DateTime Opens)
{
    public DateTime Date { get; } = Fixtures.Min(fixture => fixture.Time).Date;

    public MatchdayState State
    {
        get
        {
            if (Made == null)
                return Today >= Date ? MatchdayState.MissedPredictionWindow
                    : Today >= Opens ? MatchdayState.CanPredict
                    : MatchdayState.WaitUntilCanPredict;
            return Made.Claimed ? MatchdayState.Claimed
                : !Fixtures.All(fixture => fixture.IsPlayed) ? MatchdayState.PredictedAwaitingResults
                : Right == Fixtures.Count ? MatchdayState.CanClaim
                : MatchdayState.PredictedAndLost;
        }
    }

    /// <summary>How many predictions were right.</summary>
    public int Right =>
        Fixtures.Count(fixture => fixture.IsPlayed && PredictorController.GetFixtureResult(fixture) == GetPrediction(fixture));

    /// <summary>The days until predictions open; once they are open, until they close.</summary>
    public int DaysLeft => ((Today < Opens ? Opens : Date) - Today).Days;

    private static DateTime Today => Game.GetInstance().CurrentDate.Date;

    public MatchResultType GetPrediction(Fixture fixture) =>
        Made?.Matches.GetValueOrDefault(PredictorController.KeyOf(fixture), MatchResultType.None) ?? MatchResultType.None;
}
