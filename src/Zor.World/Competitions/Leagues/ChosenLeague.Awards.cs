/*
 * Stores the league's monthly and yearly prizes and reads them back. Best elevens go to one table
 * under the running season, while the player of the month goes to another. Awards are recorded for
 * whichever league calls, but messages and tasks are made only when it is the user's league.
 */
namespace Zor.World;

/// <remarks>The prizes of the league.</remarks>
public partial class ChosenLeague
{
    private static BestTeamAwardTbl BestTeams => SQLiteService.Current.bestTeamAwardTbl;

    private static string RunningSeason => Game.GetInstance().g_season.SeasonID;

    public void AddAward(AwardType type, int playerId) =>
        Game.playerData(playerId).AddAward(type, (int)CompetitionType.League, LeagueDataID, 0);

    /// <summary>Gives each player of a best eleven an award of his own.</summary>
    /// <returns>How many of them play for the user's club.</returns>
    public int AddAwards(AwardType type, BestTeamDictionary bestTeam)
    {
        // The groups of players are flattened into one list, as it is gone through twice: once to
        // give the awards and once to count the user's players.
        var team = bestTeam.List.Values.SelectMany(players => players).ToList();
        team.ForEach(player => AddAward(type, player.playerId));
        return team.Count(player => Game.IsUserClub(player.clubId));
    }

    /// <summary>
    /// Stores only the eleven; the players' own awards need a separate call to AddAwards.
    /// </summary>
    public void AddTeamOfTheYear(BestTeamDictionary bestTeam) =>
        BestTeams.AddSeason(RunningSeason, LeagueDataID, (int)CompetitionType.League, bestTeam);

    public void AddTeamOfTheMonth(int month, BestTeamDictionary bestTeam)
    {
        BestTeams.Add(RunningSeason, month, LeagueDataID, (int)CompetitionType.League, bestTeam);
        // This stays above the check for the user's league, because players of other leagues get
        // their awards too; the count is only used in the message.
        int own = AddAwards(AwardType.LeagueTeamMonth, bestTeam);
        if (!LeagueData.IsUserLeague)
            return;
        MessageManager.LeagueTeamMonth(LeagueDataID, own);
        TasklistManager.CreateTask(TaskType.TeamMonthAward, true, Constants.LEAGUE_HISTORY_SCREEN);
    }

    /// <param name="month">The month that has ended.</param>
    /// <param name="playerIdList">The winner and the players who came next.</param>
    /// <param name="rating">The winner's rating.</param>
    public void AddPlayerOfTheMonth(int month, List<int> playerIdList, float rating)
    {
        // The winner must come first in the list, since the rating is stored with that entry; an
        // empty list throws here, before a message is sent.
        SQLiteService.Current.playerAwardTbl.AddMonthAward(
            playerIdList[0],
            rating,
            AwardType.LeaguePlayerMonth,
            month,
            (int)CompetitionType.League,
            LeagueDataID
        );
        if (LeagueData.IsUserLeague)
            MessageManager.LeaguePlayerMonth(LeagueDataID, playerIdList, AwardType.LeaguePlayerMonth);
    }

    public List<PlayerForBestTeam> GetTeamOfTheYearAwards(string SeasonId) =>
        BestTeams.SeasonAwards(SeasonId, LeagueDataID, (int)CompetitionType.League);

    public List<PlayerForBestTeam> GetTeamOfTheMonthAwards(string SeasonId, int month) =>
        BestTeams.MonthAwards(SeasonId, month, LeagueDataID, (int)CompetitionType.League);
}
