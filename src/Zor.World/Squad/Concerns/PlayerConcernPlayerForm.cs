namespace Zor.World;

/// <summary>Whether a player is content with his own performances.</summary>
[Concern(ConcernType.PlayerForm, AfterMatch = true)]
public class PlayerConcernPlayerForm : PlayerConcern
{
    private const double HappyPerformance = 8;

    /// <summary>By how much the average of a season may lie below that of a month, because it recovers more slowly.</summary>
    private const double Patience = 0.8;

    public sealed override sbyte MinValue => -3;

    public sealed override sbyte MaxValue => 3;

    protected virtual bool WasRecentHappinessLevelIncrease => false;

    protected virtual bool WasRecentConcernLevelIncrease => false;

    public sealed override TextKey GetReasonTextID(PlayerData player) =>
        Concern switch
        {
            -3 => "concern-formhappy-3",
            -2 => "concern-formhappy-2",
            -1 => "concern-formhappy-1",
            1 => "concern-formunhappy-1",
            2 => "concern-formunhappy-2",
            3 => "concern-formunhappy-3",
            _ => "",
        };

    /// <summary>Works out the concern from the season so far.</summary>
    public override void Process(PlayerData player) =>
        SetConcern(player, GetHappinessFromAveragePerformance(player, SeasonAverage(player), Patience));

    public sealed override IEnumerable<ConcernFigure> GetFigures(PlayerData player)
    {
        float average =
            player.IsAtUserClub && PlayerConcernPlayerFormExtra.GetFixturesForChecks(player.ClubId) is { Count: > 0 } matches
                ? PlayerConcernPlayerFormExtra.GetAveragePerformanceFromFixtures(player, matches)
                : (float)SeasonAverage(player);
        yield return ConcernFigure.Mood("IsHappy", GetHappinessFromAveragePerformance(player, average));
        yield return new("AverageRating", average);
    }

    /// <summary>The feeling for an average performance. 0 stands for a player who has not played; he is indifferent.</summary>
    public static PlayerConcernSummary GetHappinessFromAveragePerformance(PlayerData player, double average, double patience = 0) =>
        average == 0 ? PlayerConcernSummary.Indifferent
        : average >= HappyPerformance ? PlayerConcernSummary.Happy
        : average < LeastPerformance(player) - patience ? PlayerConcernSummary.Unhappy
        : PlayerConcernSummary.Indifferent;

    private static double SeasonAverage(PlayerData player) =>
        player.HasCareerStats ? player.CareerStats.SeasonStats.AveragePerformance(0) : 0;

    protected void SetConcern(PlayerData player, PlayerConcernSummary summary)
    {
        if (summary == PlayerConcernSummary.Indifferent)
        {
            MoveTowardIndifference(player);
        }
        else if (IsUnhappy(summary) ? !WasRecentConcernLevelIncrease : !WasRecentHappinessLevelIncrease)
        {
            if (IsUnhappy(summary))
                IncreaseConcern(player);
            else
                IncreaseHappiness(player);
            UpdateLastLevelChange();
        }
    }

    protected virtual void UpdateLastLevelChange() { }

    protected sealed override int GetMoraleEffectMultiplier(PlayerData player, bool isConcerned) => isConcerned ? -3 : 1;

    /// <summary>The least performance with which he is content. Ambitious and nervous players expect more of themselves.</summary>
    private static double LeastPerformance(PlayerData player) =>
        player.Ambition == AttributeDiscreteValue.High || player.HandlingPressure == AttributeDiscreteValue.Low ? 6.5
        : player.Ambition == AttributeDiscreteValue.Medium || player.HandlingPressure == AttributeDiscreteValue.Medium ? 6.25
        : 6;
}
