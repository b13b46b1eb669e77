namespace Zor.World;

/// <summary>Whether a player is content with his own performances.</summary>
[Concern(ConcernType.PlayerForm, AfterMatch = true)]
public class PlayerConcernPlayerForm : PlayerConcern
{
    private const double HappyPerformance = 8;
    private const int MinAppearances = 2;

    public sealed override sbyte MinValue => -3;

    public sealed override sbyte MaxValue => 3;

    protected virtual bool WasRecentHappinessLevelIncrease => false;

    protected virtual bool WasRecentConcernLevelIncrease => false;

    /// <summary>The reason for his feeling; empty while he is injured.</summary>
    public sealed override TextKey GetReasonTextID(PlayerData player) =>
        (player.IsAtUserClub ? BorneOut(player) : Concern) switch
        {
            _ when player.IsInjured => "",
            -3 => "concern-formhappy-3",
            -2 => "concern-formhappy-2",
            -1 => "concern-formhappy-1",
            1 => "concern-formunhappy-1",
            2 => "concern-formunhappy-2",
            3 => "concern-formunhappy-3",
            _ => "",
        };

    /// <summary>
    /// The level that his matches of the last month support. His feeling changes more slowly, but he should not say what is no longer true.
    /// </summary>
    private int BorneOut(PlayerData player)
    {
        if (PlayerConcernPlayerFormExtra.GetFixturesForChecks(player.ClubId) is not { Count: > 0 } matches)
            return 0;
        return PlayerConcernPlayerFormExtra.GetAveragePerformanceFromFixtures(player, matches) switch
        {
            0 => 0,
            < 5.5f => Math.Max((int)Concern, 0),
            < 6 => Math.Clamp((int)Concern, 0, 2),
            < 6.75f => Math.Clamp((int)Concern, 0, 1),
            < 7.25f => 0,
            < 8 => Math.Clamp((int)Concern, -1, 0),
            < 8.5f => Math.Clamp((int)Concern, -2, 0),
            _ => Math.Min((int)Concern, 0),
        };
    }

    /// <summary>Works out the concern from the month that is ending.</summary>
    /// <remarks>The season's average would change too slowly: a third of all players would be unhappy until the summer.</remarks>
    public override void Process(PlayerData player) =>
        SetConcern(
            player,
            GetHappinessFromAveragePerformance(
                player,
                player.HasCareerStats ? player.CareerStats.LatestMonthStats.AveragePerformance(MinAppearances) : 0
            )
        );

    public sealed override IEnumerable<ConcernFigure> GetFigures(PlayerData player)
    {
        float average =
            player.IsAtUserClub && PlayerConcernPlayerFormExtra.GetFixturesForChecks(player.ClubId) is { Count: > 0 } matches
                ? PlayerConcernPlayerFormExtra.GetAveragePerformanceFromFixtures(player, matches)
            : player.HasCareerStats ? (float)player.CareerStats.LatestMonthStats.AveragePerformance(1)
            : 0;
        yield return ConcernFigure.Mood("IsHappy", GetHappinessFromAveragePerformance(player, average));
        yield return new("AverageRating", average);
    }

    /// <summary>The feeling for an average performance. 0 stands for a player who has not played; he is indifferent.</summary>
    public static PlayerConcernSummary GetHappinessFromAveragePerformance(PlayerData player, double average) =>
        average == 0 ? PlayerConcernSummary.Indifferent
        : average >= HappyPerformance ? PlayerConcernSummary.Happy
        : average < LeastPerformance(player) ? PlayerConcernSummary.Unhappy
        : PlayerConcernSummary.Indifferent;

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
