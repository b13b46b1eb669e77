using SQLite;

namespace Zor.World;

/// <summary>What players did for clubs in past seasons.</summary>
public sealed class CareerItemTbl(SQLiteConnection connection) : CareerItemTbl<CareerItemRec>(connection)
{
    /// <summary>Everybody who played in a competition in a season, with the club for which he played last. Leagues count his first club alone, as while they are played.</summary>
    /// <param name="seasonId">The season's number.</param>
    public Dictionary<int, StatContainer> OfCompetition(int seasonId, CompetitionType type, int competitionId)
    {
        int kind = (int)type;
        // Seasons follow each other in the table. What is asked for is the last one, which is soon found from the end.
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
            else if (type == CompetitionType.League)
                continue;
            sum.AddAllStats(row.ToStatContainer());
            sum.ClubId = (short)row.ClubId;
        }
        return players;
    }

    /// <summary>Everybody who played for a club in a season, in all competitions together.</summary>
    /// <param name="seasonId">The season's number.</param>
    public Dictionary<int, StatContainer> OfClub(int seasonId, short club) =>
        Rows.Where(row => row.SeasonId == seasonId && row.ClubId == club)
            .AsEnumerable()
            .GroupBy(row => row.PlayerId, row => row.ToStatContainer())
            .ToDictionary(player => player.Key, StatContainer.SumOf);
}
