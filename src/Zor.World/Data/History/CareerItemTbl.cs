using SQLite;

namespace Zor.World;

/// <summary>What players did for clubs in past seasons.</summary>
public sealed class CareerItemTbl(SQLiteConnection connection) : CareerItemTbl<CareerItemRec>(connection)
{
    /// <summary>The figures of all players in one season of a competition, with the last club for which each has played.</summary>
    /// <param name="seasonId">The season's number.</param>
    public Dictionary<int, StatContainer> OfCompetition(int seasonId, CompetitionType type, int competitionId)
    {
        int kind = (int)type;
        // The rows are stored season by season. Mostly the last season is wanted, so the search begins at the end of the table.
        int before = Rows.Where(row => row.SeasonId < seasonId).OrderByDescending(row => row.Id).FirstOrDefault()?.Id ?? 0;
        var players = new Dictionary<int, StatContainer>();
        foreach (
            var row in Rows.Where(row =>
                row.Id > before && row.SeasonId == seasonId && row.CompetitionId == competitionId && row.CompetitionType == kind
            )
        )
        {
            if (!players.TryGetValue(row.PlayerId, out var sum))
                players[row.PlayerId] = sum = new StatContainer();
            sum.AddAllStats(row.ToStatContainer());
            sum.ClubId = (short)row.ClubId;
        }
        return players;
    }
}
