namespace Zor.World;

/// <summary>Matches that are foretold together.</summary>
/// <param name="Made">What the user has foretold, if anything.</param>
/// <param name="Opens">The day from which on he can do so.</param>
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

    /// <summary>How many matches have ended as foretold.</summary>
    public int Right =>
        Fixtures.Count(fixture => fixture.IsPlayed && PredictorController.GetFixtureResult(fixture) == GetPrediction(fixture));

    /// <summary>Until the predictions open, or else until they close.</summary>
    public int DaysLeft => ((Today < Opens ? Opens : Date) - Today).Days;

    private static DateTime Today => Game.GetInstance().CurrentDate.Date;

    public MatchResultType GetPrediction(Fixture fixture) =>
        Made?.Matches.GetValueOrDefault(PredictorController.KeyOf(fixture), MatchResultType.None) ?? MatchResultType.None;
}
