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
        team.PickClubTeam(
            inst.formationid,
            Team.PickStrongest,
            next?.competitiontype ?? -1,
            next?.CompetitionID ?? -1,
            justFirstTeam: true,
            ignoreAvailability: false
        );
        Team.PickClubTactics(team, 0, false, 0);
        team.lineup.CopyTo(currentTactics.lineUp, 0);
        CopyInstructions(team, inst);
    }

    private void CopyInstructions(Team team, cInstructions inst)
    {
        Array.Clear(inst.plyrinst);
        Team.PickPlayerRoles(team);
        inst.playerRoles = Array.ConvertAll(team.playerRoles, role => (ME.TacticsRole?)new ME.TacticsRole(role));
        inst.tacklingstyle.value = team.tacklingstyle;
        inst.mentality.value = team.mentality;
        inst.passingstyleid.value = team.passingstyleid;
        inst.attackingstyle.value = team.attackingstyle;
        inst.tempoid.value = team.tempoid;
        inst.pressingid.value = team.pressingid;
        inst.counterattack = team.counterattack;
        inst.menbehindball = team.menbehindball;
        inst.tightmarking = team.tightmarking;
        inst.playoffside = team.playoffside;
        inst.useplaymaker = team.useplaymaker;
        inst.usetargetman = team.usetargetman;
        inst.captain.value = team.captain;
        inst.penaltytaker.value = team.penaltytaker;
        // The assistant names takers for the left only; they step up on the right as well.
        inst.deadballtakerleft.value = team.deadballtakerleft;
        inst.deadballtakerright.value = team.deadballtakerleft;
        inst.cornertakerleft.value = team.cornertakerleft;
        inst.cornertakerright.value = team.cornertakerleft;
        inst.captainid = currentTactics.lineUp[team.captain];
        inst.penaltytakerid = currentTactics.lineUp[team.penaltytaker];
        inst.deadballtakerleftid = currentTactics.lineUp[team.deadballtakerleft];
        inst.deadballtakerrightid = currentTactics.lineUp[team.deadballtakerleft];
        inst.cornertakerleftid = currentTactics.lineUp[team.cornertakerleft];
        inst.cornertakerrightid = currentTactics.lineUp[team.cornertakerleft];
        inst.width.value = team.width;
        inst.creativity.value = team.creativity;
        inst.backline.value = team.backline;
        inst.attforwards.value = team.attforwards;
        inst.attmidfielders.value = team.attmidfielders;
        inst.attwingers.value = team.attwingers;
        inst.attbuildupplay.value = team.attbuildUpPlay;
        inst.workrateid.value = team.workrate;
        inst.timewasting.value = team.timeWasting;
        inst.sweeperKeeper = team.sweeperKeeper;
        inst.formationFluidityid.value = team.formationFluidity;
    }
}
