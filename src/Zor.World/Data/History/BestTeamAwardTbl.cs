using SQLite;

namespace Zor.World;

/// <summary>The best elevens of months and seasons.</summary>
public sealed class BestTeamAwardTbl(SQLiteConnection connection) : DataServiceTbl<BestTeamAwardRec>(connection)
{
    private const int WholeSeason = 0;

    /// <summary>Each place of the eleven as a position and a rank in it.</summary>
    private static readonly (int Position, int Rank)[] Places =
    [
        ((int)PlayerPosition.GK, 0),
        (Constants.DefenceLeftMask, 0),
        ((int)PlayerPosition.DC, 0),
        ((int)PlayerPosition.DC, 1),
        (Constants.DefenceRightMask, 0),
        (Constants.MidfieldLeftMask, 0),
        (Constants.MidfieldCentreMask, 0),
        (Constants.MidfieldCentreMask, 1),
        (Constants.MidfieldRightMask, 0),
        (Constants.ForwardCentreMask, 0),
        (Constants.ForwardCentreMask, 1),
    ];

    public void Add(string seasonId, int month, int competitionId, int competitionType, BestTeamDictionary team) =>
        dbConnection.Insert(
            new BestTeamAwardRec
            {
                SeasonId = seasonId,
                MonthId = month,
                CompetitionId = competitionId,
                CompetitionType = competitionType,
                Players = Array.ConvertAll(Places, place => team[place.Position][place.Rank]),
            }
        );

    public void AddSeason(string seasonId, int competitionId, int competitionType, BestTeamDictionary team) =>
        Add(seasonId, WholeSeason, competitionId, competitionType, team);

    public List<PlayerForBestTeam> SeasonAwards(string seasonId, int competitionId, int competitionType) =>
        MonthAwards(seasonId, WholeSeason, competitionId, competitionType);

    public List<PlayerForBestTeam> MonthAwards(string seasonId, int month, int competitionId, int competitionType) =>
        Rows.Where(row =>
                row.SeasonId == seasonId
                && row.MonthId == month
                && row.CompetitionId == competitionId
                && row.CompetitionType == competitionType
            )
            .AsEnumerable()
            .SelectMany(row => row.Players)
            .ToList();
}
