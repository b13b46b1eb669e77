namespace Zor.World;

public sealed partial class ManagedClub
{
    private void InitTactics(Club club)
    {
        var inst = currentTactics.inst ??= new cInstructions();
        PlayerSquad.SquadStatusManager.RefreshClub(ClubID);
        club.squad.HealthCheck();
        inst.formationid = TacticsController.GetSuitedFormation(ClubID, GameMode.Club, club.TeamFormation);
        PickTeam();
    }

    /// <summary>Lets the assistant choose the line-up and the instructions for the next match.</summary>
    public void PickTeam()
    {
        var inst = currentTactics.inst!;
        var team = Game.GetInstance().g_tm[0];
        team.TeamType = (int)GameMode.Club;
        team.teamID = ClubID;
        team.aim = Team.AimWin;
        var next = FixtureListHelpers.GetNextFixtureForTeam(ClubID, GameMode.Club)?.fixture;
        team.PickBestSide(inst.formationid, next, justFirstTeam: true);
        // The first keeper rests in the cup, but whoever has not picked the side himself would leave him out from then on.
        team.PutFirstKeeperInGoal();
        // A club that should win the title goes forward, whatever its ways are. All others keep theirs.
        bool isFavourite = ClubAmbition.GetBestPlaceInReach(ClubID) is > 0 and <= ClubAmbition.NumLeagueTitleChallengers;
        Team.PickClubTactics(team, 0, false, isFavourite ? 1 : 0);
        if (isFavourite)
            team.tempoid = Math.Max(team.tempoid, Tactics.TempoNormal);
        team.WriteTo(currentTactics);
        TacticsController.AppointBest(currentTactics, Club.squad);
    }
}
