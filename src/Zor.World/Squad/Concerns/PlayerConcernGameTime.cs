namespace Zor.World;

/// <summary>Whether a player of the user's club plays as much as his squad status promises.</summary>
[Concern(ConcernType.GameTime, OnlyAtUserClub = true, AfterMatch = true)]
public sealed class PlayerConcernGameTime : PlayerConcern
{
    private const int MinDaysBetweenLevelChange = 30;
    private const double PlentyInSeason = 0.1;
    private const double PlentyLately = 0.25;

    public override sbyte MinValue => -1;

    public override sbyte MaxValue => 3;

    public override EventTypes? Question => IsMaxLevelConcern ? EventTypes.ConcernTransferRequest : EventTypes.ConcernGameTime;

    /// <summary>The day on which his concern last grew, or until which the user has promised him matches.</summary>
    public GameDaysElapsedShort LastLevelChange { get; set; } = new();

    public bool WasRecentConcernLevelIncrease =>
        IsConcerned && LastLevelChange.DaysBetween(Game.GetInstance().CurrentDate) < MinDaysBetweenLevelChange;

    public override TextKey GetReasonTextID(PlayerData player) =>
        Concern switch
        {
            -1 => "concern-gametime-happy",
            1 => "concern-gametime-1",
            2 => "concern-gametime-2",
            3 => "concern-gametime-3",
            _ => "",
        };

    public override void Process(PlayerData player)
    {
        double least = GameTimeConcernsCalculator.GetMinExpectedRatioOfMinutesForPlayer(player);
        double season = GameTimeConcernsCalculator.GetSeasonActualGameTimeRatio(player);
        double recent = GameTimeConcernsCalculator.GetRecentActualGameTimeRatio(player);
        if (season > least + PlentyInSeason || recent > least + PlentyLately)
            IncreaseHappiness(player);
        else if (season >= least || recent >= least)
            MoveTowardIndifference(player);
        else if (
            GameTimeConcernsCalculator.EnoughGamesForTooLittleGameTime(player)
            && !IsConcernPaused(player)
            && !RandomChanceToAvoidConcern(player)
            && !IsInstantPurchase(player)
            && !WasRecentConcernLevelIncrease
        )
            Worry(player);
    }

    public override IEnumerable<ConcernFigure> GetFigures(PlayerData player)
    {
        float expected = GameTimeConcernsCalculator.GetMinExpectedRatioOfMinutesForPlayer(player),
            season = GameTimeConcernsCalculator.GetSeasonActualGameTimeRatio(player),
            recent = GameTimeConcernsCalculator.GetRecentActualGameTimeRatio(player);
        yield return new("SquadStatus", player.SquadStatus);
        yield return new("ExpectedGameTime", expected);
        yield return new("ActualGameTime", season, season >= expected);
        yield return new("RecentGameTime", recent, recent >= expected);
    }

    /// <summary>Keeps his concern from growing until 30 days after the date; without a date, after today.</summary>
    public void UpdateLastLevelChange(DateTime date) =>
        LastLevelChange = new GameDaysElapsedShort(date == DateTime.MinValue ? Game.GetInstance().CurrentDate : date);

    protected override int GetMoraleEffectMultiplier(PlayerData player, bool isConcerned) => isConcerned ? -3 : 1;

    private void Worry(PlayerData player)
    {
        IncreaseConcern(player);
        UpdateLastLevelChange(DateTime.MinValue);
    }
}
