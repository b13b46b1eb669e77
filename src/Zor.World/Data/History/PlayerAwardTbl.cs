using SQLite;

namespace Zor.World;

/// <summary>The awards of the career in the order in which they were given.</summary>
public sealed class PlayerAwardTbl(SQLiteConnection connection) : DataServiceTbl<PlayerAwardRec>(connection)
{
    private static readonly List<int> WorldAwards =
    [
        (int)AwardType.WorldPlayerYear,
        (int)AwardType.WorldPlayerYearRunnerUp,
        (int)AwardType.WorldGKYear,
        (int)AwardType.WorldGKYearRunnerUp,
    ];

    /// <summary>The seasons in which any player has won an award.</summary>
    public List<string> Seasons => [.. Rows.AsEnumerable().Select(row => row.SeasonId).Distinct()];

    public void AddMonthAward(int playerId, float averageRating, AwardType type, int month, int competitionType, int competitionId) =>
        dbConnection.Insert(
            new PlayerAwardRec
            {
                AwardType = (int)type,
                SeasonId = Game.GetInstance().g_season.SeasonID,
                Month = month,
                CompetitionType = competitionType,
                CompetitionId = competitionId,
                PlayerId = playerId,
                ClubId = Game.playerData(playerId).ClubId,
                AverageRating = averageRating,
            }
        );

    /// <summary>
    /// Stores an award of a season. It is given in the month after the season's last one, and counts for that last month.
    /// </summary>
    public void AddSeasonAward(int playerId, AwardType type, int competitionType, int competitionId, float averageRating) =>
        AddMonthAward(playerId, averageRating, type, Game.GetInstance().CurrentDate.AddMonths(-1).Month, competitionType, competitionId);

    public List<PlayerAwardContainer> GetCurrentSeasonAwards(int playerId, string seasonId) =>
        Awards(Rows.Where(row => row.PlayerId == playerId && row.SeasonId == seasonId));

    /// <summary>All announced awards of a player.</summary>
    public List<PlayerAwardContainer> AwardsOf(int playerId)
    {
        var awards = Awards(Rows.Where(row => row.PlayerId == playerId));
        awards.RemoveUnannouncedAwards();
        return awards;
    }

    public List<PlayerAwardContainer> GetLeagueSeasonAwards(int competitionId, int competitionType, string seasonId) =>
        Awards(Rows.Where(row => row.CompetitionId == competitionId && row.CompetitionType == competitionType && row.SeasonId == seasonId));

    public List<PlayerAwardContainer> GetLeagueMonthAwards(int competitionId, int competitionType, string seasonId, int month) =>
        Awards(
            Rows.Where(row =>
                row.CompetitionId == competitionId
                && row.CompetitionType == competitionType
                && row.SeasonId == seasonId
                && row.Month == month
            )
        );

    public List<AwardsContainer> GetSeasonAward(AwardType type, string seasonId)
    {
        int value = (int)type;
        return Winners(Rows.Where(row => row.AwardType == value && row.SeasonId == seasonId));
    }

    public List<AwardsContainer> GetLeagueSeasonAward(AwardType type, string seasonId, int leagueId)
    {
        int value = (int)type;
        return Winners(Rows.Where(row => row.AwardType == value && row.SeasonId == seasonId && row.CompetitionId == leagueId));
    }

    /// <summary>The best players of the world, each before those who came second and third, and then the keepers.</summary>
    public List<AwardsContainer> LastSeasonsAwardWinners(string seasonId) =>
        Winners(Rows.Where(row => row.SeasonId == seasonId && WorldAwards.Contains(row.AwardType)));

    /// <summary>Removes the runners-up, who are not needed once the winners are announced.</summary>
    public void RemoveRunnersUp() =>
        Rows.Delete(row => row.AwardType == (int)AwardType.WorldPlayerYearRunnerUp || row.AwardType == (int)AwardType.WorldGKYearRunnerUp);

    private static List<PlayerAwardContainer> Awards(IEnumerable<PlayerAwardRec> rows) =>
        rows.Select(row => new PlayerAwardContainer
            {
                playerId = row.PlayerId,
                clubId = row.ClubId,
                awardType = (AwardType)row.AwardType,
                month = row.Month,
                seasonID = row.SeasonId,
                compType = row.CompetitionType,
                compId = row.CompetitionId,
            })
            .ToList();

    private static List<AwardsContainer> Winners(IEnumerable<PlayerAwardRec> rows) =>
        rows.Select(row => new AwardsContainer
            {
                clubid = row.ClubId,
                playerid = row.PlayerId,
                rating = row.AverageRating,
            })
            .ToList();
}
