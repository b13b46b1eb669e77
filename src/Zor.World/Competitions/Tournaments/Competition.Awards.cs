namespace Zor.World;

/// <remarks>The best eleven of each edition.</remarks>
public partial class Competition
{
    private static BestTeamAwardTbl BestTeams => SQLiteService.Current.bestTeamAwardTbl;

    public void AddTeamOfTheYear(BestTeamDictionary bestTeam) =>
        BestTeams.AddSeason(Game.GetInstance().g_season.SeasonID, ID, (int)CompetitionType.Continental, bestTeam);

    public static List<PlayerForBestTeam> GetTeamOfTheYearAwards(string SeasonId, int competitionId) =>
        BestTeams.SeasonAwards(SeasonId, competitionId, (int)CompetitionType.Continental);
}
