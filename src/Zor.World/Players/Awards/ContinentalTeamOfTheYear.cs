namespace Zor.World;

/// <summary>The eleven of a continental competition.</summary>
public static class ContinentalTeamOfTheYear
{
    private const int RequiredGames = 8;

    public static void Calculate(Competition comp)
    {
        var team = new BestTeam();
        team.Create(whichStats.eContinentalSeason, comp.BuildAllPlayersList(), RequiredGames, comp.ID);
        if (!team.IsComplete)
            return;
        comp.AddTeamOfTheYear(team.BestTeamDict!);
        int own = 0;
        foreach (var chosen in team.BestTeamDict!.List.Values.SelectMany(players => players))
        {
            Game.playerData(chosen.playerId).AddAward(AwardType.ContiTeamYear, (int)CompetitionType.Continental, comp.ID, 0);
            own += Game.IsUserClub(chosen.clubId) ? 1 : 0;
        }
        MessageManager.ContiTeamYear(own, comp.ID);
    }
}
