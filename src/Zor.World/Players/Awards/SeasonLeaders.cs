namespace Zor.World;

/// <summary>
/// The players with the most goals and assists in each league this season. They are counted once for all leagues that end on the same day.
/// </summary>
public sealed class SeasonLeaders
{
    private readonly Dictionary<(int League, StatType Stat), (PlayerData Player, int Count)> leaders = [];

    /// <remarks>Of equal players the first in the store leads.</remarks>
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

    /// <summary>The leading player; null when nobody has scored or assisted.</summary>
    public PlayerData? Find(ChosenLeague league, StatType stat) => leaders.GetValueOrDefault((league.LeagueDataID, stat)).Player;

    private void Offer(StatType stat, PlayerData player, StatContainer entry)
    {
        // Most players have no goals or assists, so this saves time.
        if (entry.GetStat(stat) == 0)
            return;
        int league = entry.CompetitionStatsInfo.Id,
            count = player.CareerStats.CurrentLeagueStats(league)!.GetStat(stat);
        if (count > leaders.GetValueOrDefault((league, stat)).Count)
            leaders[(league, stat)] = (player, count);
    }
}
