namespace Zor.World;

/// <remarks>The best elevens of the league.</remarks>
public partial class ChosenLeague
{
    private static BestTeamAwardTbl BestTeams => SQLiteService.Current.bestTeamAwardTbl;

    private static string RunningSeason => Game.GetInstance().g_season.SeasonID;

    public void AddTeamOfTheYear(BestTeamDictionary bestTeam) => BestTeams.AddSeason(RunningSeason, LeagueDataID, (int)CompetitionType.League, bestTeam);

    /// <summary>Each of the eleven has won an award too.</summary>
    public void AddTeamOfTheMonth(int month, BestTeamDictionary bestTeam)
    {
        BestTeams.Add(RunningSeason, month, LeagueDataID, (int)CompetitionType.League, bestTeam);
        foreach (var player in bestTeam.List.Values.SelectMany(players => players))
            Game.playerData(player.playerId).AddAward(AwardType.LeagueTeamMonth, (int)CompetitionType.League, LeagueDataID, 0);
    }

    public List<PlayerForBestTeam> GetTeamOfTheYearAwards(string SeasonId) => BestTeams.SeasonAwards(SeasonId, LeagueDataID, (int)CompetitionType.League);

    public List<PlayerForBestTeam> GetTeamOfTheMonthAwards(string SeasonId, int month) =>
        BestTeams.MonthAwards(SeasonId, month, LeagueDataID, (int)CompetitionType.League);
}
