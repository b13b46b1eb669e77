namespace Zor.World;

public sealed partial class ManagedClub
{
    private void InitTactics(Club club)
    {
        var inst = currentTactics.inst ??= new cInstructions();
        inst.formationid = TacticsController.GetValidFormation(club.TeamFormation);
        PlayerSquad.SquadStatusManager.RefreshClub(ClubID);
        club.squad.HealthCheck();
        PickTeam();
    }

    /// <summary>Leaves the line-up and the instructions to the assistant.</summary>
    /// <param name="next">The match that it is for; without one nobody counts as suspended.</param>
    public void PickTeam(Fixture? next = null)
    {
        var inst = currentTactics.inst!;
        var team = Game.GetInstance().g_tm[0];
        team.TeamType = (int)GameMode.Club;
        team.teamID = ClubID;
        team.aim = Team.AimWin;
        team.PickBestSide(inst.formationid, next, justFirstTeam: true);
        Team.PickClubTactics(team, 0, false, 0);
        team.WriteTo(currentTactics);
    }
}
