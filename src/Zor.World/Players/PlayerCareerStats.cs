namespace Zor.World;

/// <summary>What a player has done this season and this month.</summary>
public partial class PlayerCareerStats : IPlayerCareerStats
{
    public StatContainerList SeasonStats { get; set; } = new();

    public StatContainerList LatestMonthStats { get; set; } = new();

    public PlayerRecentMatchRatings RecentMatchRatings { get; set; } = new();

    public bool IsEmpty => RecentMatchRatings.list.Count + SeasonStats.AllStats.Count + LatestMonthStats.AllStats.Count == 0;

    /// <summary>The last performances, oldest first.</summary>
    public int[] RecentForm => [.. RecentMatchRatings.list];

    public StatContainer CurrentSeasonStats => SeasonStats.TotalStats;

    public void IncStat(short clubId, CompetitionStatsInfo competitionInfo, StatType statType)
    {
        SeasonStats.IncStat(clubId, competitionInfo, statType);
        LatestMonthStats.IncStat(clubId, competitionInfo, statType);
    }

    public void AddToStats(int performance, int minsPlayed, short clubId, CompetitionStatsInfo competitionStatsInfo, bool isSub)
    {
        RecentMatchRatings.list.Enqueue(performance);
        SeasonStats.AddStats(clubId, competitionStatsInfo, performance, minsPlayed, isSub);
        LatestMonthStats.AddStats(clubId, competitionStatsInfo, performance, minsPlayed, isSub);
    }

    public void IncrementCleanSheets(short clubId, CompetitionStatsInfo competitionStatsInfo) =>
        IncStat(clubId, competitionStatsInfo, StatType.CleanSheets);

    public StatContainer GetCurrentSeasonStatsForClub(int clubId) => SeasonStats.TotalStatsForClub(clubId);

    public StatContainer? CurrentLeagueStats(int compId) => SeasonStats.TotalOf(CompetitionType.League, compId);

    public StatContainer? GetCurrentCupStats(int compId) => SeasonStats.TotalOf(CompetitionType.Cup, compId);

    public StatContainer? GetCurrentContinentalStats(int compId) => SeasonStats.TotalOf(CompetitionType.Continental, compId);

    /// <summary>Closes the season of every player: what he did becomes history.</summary>
    public static void PersistSeasonStats()
    {
        var players = Game.GetInstance().g_PlayerData.Values.Where(player => player.HasCareerStats).ToList();
        SQLiteService.Current.careerTbl.Add(
            players.SelectMany(player => player.CareerStats.SeasonStats.AllStats, (player, entry) => (player.Id, entry))
        );
        players.ForEach(player => player.CareerStats.SeasonStats.AllStats.Clear());
        foreach (var player in Game.GetInstance().g_PlayerData.Values)
            player.MatchesBeforeHeCame = 0;
    }

    /// <summary>Closes the month of every player; what it says about their form is judged first.</summary>
    public static void ResetLatestMonthObject()
    {
        PlayerConcernsScheduler.Instance.ForceFullConcernsCheckNow(ConcernType.PlayerForm);
        foreach (var player in Game.GetInstance().g_PlayerData.Values)
            if (player.HasCareerStats)
                player.CareerStats.LatestMonthStats.Clear();
    }
}
