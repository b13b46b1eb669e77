using SQLite;

namespace Zor.World;

/// <summary>What players did for clubs in past seasons.</summary>
public sealed class CareerItemTbl(SQLiteConnection connection) : CareerItemTbl<CareerItemRec>(connection)
{
    /// <summary>Everybody who played in a competition in a season, with the club for which he played last.</summary>
    /// <param name="seasonId">The season's number.</param>
    public Dictionary<int, StatContainer> OfCompetition(int seasonId, CompetitionType type, int competitionId)
    {
        int kind = (int)type;
        var players = new Dictionary<int, StatContainer>();
        foreach (
            var row in Rows.Where(row => row.SeasonId == seasonId && row.CompetitionId == competitionId && row.CompetitionType == kind)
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
