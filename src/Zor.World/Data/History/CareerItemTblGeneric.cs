using SQLite;

namespace Zor.World;

/// <summary>What players did in past seasons, for clubs or for countries.</summary>
public abstract class CareerItemTbl<TRec>(SQLiteConnection connection) : DataServiceTbl<TRec>(connection)
    where TRec : CareerItemRec, new()
{
    /// <summary>Stores the figures of the season that is ending, each with the id of its player.</summary>
    public void Add(IEnumerable<(int PlayerId, StatContainer Entry)> lines)
    {
        int season = Game.GetInstance().g_season.FindCurrentSeasonID();
        using var rows = new RowWriter<TRec>(dbConnection);
        foreach (var (player, entry) in lines)
        {
            rows.Add(player).Add(entry.ClubId).Add(season).Add(entry.CompetitionStatsInfo.Id).Add((int)entry.CompetitionStatsInfo.Type);
            for (int counter = 0; counter < CareerItemRec.Counters; counter++)
                rows.Add(entry[(StatType)counter]);
            rows.End();
        }
    }

    public IEnumerable<TRec> CareersForPlayerId(int playerId) => Rows.Where(row => row.PlayerId == playerId);

    public IEnumerable<TRec> SeasonCareersForPlayerId(int playerId, int seasonId) =>
        Rows.Where(row => row.PlayerId == playerId && row.SeasonId == seasonId);

    public List<StatContainer> SeasonCareerStatsForPlayerId(int playerId, int seasonId) =>
        SeasonCareersForPlayerId(playerId, seasonId).Select(row => row.ToStatContainer()).ToList();
}
