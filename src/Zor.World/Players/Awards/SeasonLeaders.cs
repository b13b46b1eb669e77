namespace Zor.World;

/// <summary>Who has scored and set up most in each league this season. One look through the world's players serves all leagues that end on a day.</summary>
public sealed class SeasonLeaders
{
    private readonly Dictionary<(int League, StatType Stat), (PlayerData Player, int Count)> leaders = [];

    /// <remarks>Of equal players the first of the world's order leads.</remarks>
    public SeasonLeaders()
    {
        foreach (var player in Game.GetInstance().g_PlayerData.Values.Where(player => player.HasCareerStats))
        {
            foreach (var entry in player.CareerStats.SeasonStats.AllStats)
            {
                if (entry.CompetitionStatsInfo.Type != CompetitionType.League)
                    continue;
                Offer(StatType.Goal, player, entry);
                if (!player.IsGoalKeeper)
                    Offer(StatType.Assist, player, entry);
            }
        }
    }

    /// <summary>Null when nobody has any.</summary>
    public PlayerData? Find(ChosenLeague league, StatType stat) => leaders.GetValueOrDefault((league.LeagueDataID, stat)).Player;

    private void Offer(StatType stat, PlayerData player, StatContainer entry)
    {
        int count = entry.GetStat(stat);
        // Most have none.
        if (count == 0)
            return;
        int league = entry.CompetitionStatsInfo.Id;
        // Who has played for two clubs of a league is judged by the first.
        if (count > leaders.GetValueOrDefault((league, stat)).Count && player.CareerStats.SeasonStats.TotalStatsForLeague(league) == entry)
            leaders[(league, stat)] = (player, count);
    }
}
