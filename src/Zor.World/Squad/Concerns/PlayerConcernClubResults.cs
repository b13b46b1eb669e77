namespace Zor.World;

/// <summary>Whether a player's club does as well in its league as was predicted.</summary>
[Concern(ConcernType.ClubResults, RunEveryNDays = 7)]
public sealed class PlayerConcernClubResults : PlayerConcern
{
    private const float GoodPointsPerGameAverage = 2.25f;
    private const int MinGamesPlayed = 10;
    private const int MinDaysBetweenLevelChange = 30;

    public override sbyte MinValue => -2;

    public override sbyte MaxValue => 3;

    /// <summary>The day on which his happiness or concern last grew.</summary>
    public GameDaysElapsedShort LastLevelChange { get; set; } = new();

    private bool ChangedRecently => LastLevelChange.DaysBetween(Game.GetInstance().CurrentDate) < MinDaysBetweenLevelChange;

    public override TextKey GetReasonTextID(PlayerData player) =>
        Concern switch
        {
            -2 => "concern-resultshappy-2",
            -1 => "concern-resultshappy-1",
            1 => "concern-resultsunhappy-1",
            2 => "concern-resultsunhappy-2",
            3 => "concern-resultsunhappy-3",
            _ => "",
        };

    public override void Process(PlayerData player) => Process(player, new ClubResultsConcernData(player.ClubId));

    public void Process(PlayerData player, ClubResultsConcernData data)
    {
        if (data.NumGamesPlayed < MinGamesPlayed)
            UpdateConcern(player, 0);
        else if (IsGoodLeaguePosition(player, data))
            BeProud(player);
        else if (IsAcceptableLeaguePosition(player, data))
            CalmDown(player, data);
        else if (data.RecentPointsPerGame < GoodPointsPerGameAverage)
            Worry(player);
    }

    public override IEnumerable<ConcernFigure> GetFigures(PlayerData player)
    {
        var data = new ClubResultsConcernData(player.ClubId);
        bool great = IsGoodLeaguePosition(player, data),
            acceptable = IsAcceptableLeaguePosition(player, data);
        yield return new("IsGreatLeaguePosition", great, great ? ConcernFigure.Good : "");
        yield return new("GreatLeaguePositionDiff", GetGreatLeaguePositionDifference(player));
        yield return new("IsAcceptableLeaguePosition", acceptable, acceptable ? ConcernFigure.Fair : ConcernFigure.Bad);
        yield return new("AcceptableLeaguePositionDiff", GetAcceptableLeaguePositionDifference(player));
        yield return new("PredictedLeaguePosition", data.PredictedLeaguePos);
        yield return new("ActualLeaguePosition", data.ActualLeaguePosition, data.LeaguePositionDiff >= 0);
        yield return new(
            "RecentPointsPerGame",
            data.RecentPointsPerGame,
            data.RecentPointsPerGame >= GoodPointsPerGameAverage ? ConcernFigure.Good : ""
        );
    }

    /// <remarks>No player is proud of a place below the prediction, so his character is not looked up there.</remarks>
    public static bool IsGoodLeaguePosition(PlayerData player, ClubResultsConcernData data) =>
        data.ActualLeaguePosition == 1
        || data.LeaguePositionDiff >= 0 && data.LeaguePositionDiff >= GetGreatLeaguePositionDifference(player);

    /// <remarks>Every player accepts the predicted place.</remarks>
    public static bool IsAcceptableLeaguePosition(PlayerData player, ClubResultsConcernData data) =>
        data.LeaguePositionDiff >= 0 || data.LeaguePositionDiff >= -GetAcceptableLeaguePositionDifference(player);

    /// <summary>How many places above the prediction make him happy.</summary>
    public static int GetGreatLeaguePositionDifference(PlayerData player) =>
        Math.Max(Pick((int)player.Ambition, -1, 2, 3), Pick((int)player.Compatibility, 8, 4, 0));

    /// <summary>How many places below the prediction he accepts.</summary>
    public static int GetAcceptableLeaguePositionDifference(PlayerData player)
    {
        int sum =
            Pick((int)player.Ambition, 8, 4, 0) + Pick((int)player.HandlingPressure, 0, 1, 2) + Pick((int)player.Compatibility, 0, 1, 2);
        return (int)Math.Ceiling(sum / 3.0);
    }

    protected override int GetMoraleEffectMultiplier(PlayerData player, bool isConcerned) => isConcerned ? -1 : 1;

    /// <summary>Chooses a value by the level of a trait.</summary>
    private static int Pick(int level, int low, int medium, int high) =>
        level switch
        {
            0 => low,
            1 => medium,
            _ => high,
        };

    private void BeProud(PlayerData player)
    {
        if (IsHappy && ChangedRecently)
            return;
        IncreaseHappiness(player);
        RememberChange();
    }

    private void CalmDown(PlayerData player, ClubResultsConcernData data)
    {
        if (data.RecentPointsPerGame < GoodPointsPerGameAverage)
            DecreaseHappiness(player);
        ReduceConcern(player);
    }

    private void Worry(PlayerData player)
    {
        if (IsConcerned && ChangedRecently)
            return;
        if (RandomChanceToAvoidConcern(player))
        {
            MoveTowardIndifference(player);
            return;
        }
        IncreaseConcern(player);
        RememberChange();
    }

    /// <summary>Changes the existing record instead of creating one, since thousands of players are checked at a time.</summary>
    private void RememberChange() => LastLevelChange.gameDaysElapsed = GameDaysElapsedShort.GetDaysElapsed(Game.GetInstance().CurrentDate);
}
