namespace Zor.World;

/// <summary>The eleven of a league's season, with the best in the field, in goal and among the young.</summary>
public static class LeagueTeamOfTheYear
{
    private const int Nominees = 3;
    private const double RequiredShare = .66;

    public static void Calculate(ChosenLeague chosenLeague)
    {
        var team = new BestTeam();
        team.Create(
            whichStats.eLeagueSeason,
            chosenLeague.BuildAllPlayersList(),
            (int)(RequiredShare * chosenLeague.GamesPld[0]),
            chosenLeague.LeagueDataID
        );
        if (!team.IsComplete)
            return;
        chosenLeague.AddTeamOfTheYear(team.BestTeamDict!);
        int own = chosenLeague.AddAwards(AwardType.LeagueTeamYear, team.BestTeamDict!);
        var (keepers, players, young) = (
            team.bestGoalkeepers.PlayerIdList,
            team.bestPlayers.PlayerIdList,
            team.bestU23Players.PlayerIdList
        );
        chosenLeague.AddAward(AwardType.LeagueGoldenGlove, keepers[0]);
        chosenLeague.AddAward(AwardType.LeaguePlayerYear, players[0]);
        if (young.Count >= Nominees)
            chosenLeague.AddAward(AwardType.LeagueYoungPlayerYear, young[0]);
        if (!chosenLeague.LeagueData.IsUserLeague)
            return;
        MessageManager.LeagueGoldenGlove(chosenLeague.LeagueDataID, keepers[0]);
        MessageManager.LeagueTeamYear(chosenLeague.LeagueDataID, own);
        MessageManager.LeaguePlayerYear(chosenLeague.LeagueDataID, players);
        if (young.Count >= Nominees)
            MessageManager.LeagueYoungPlayerYear(chosenLeague.LeagueDataID, young.Take(Nominees));
    }
}
