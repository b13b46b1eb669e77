namespace Zor.World;

/// <remarks>Chooses the user's team for him.</remarks>
public static partial class TacticsController
{
    /// <summary>
    /// Chooses the best available team for the next match, in the present formation. The other instructions stay as the user has set them.
    /// </summary>
    public static void AutoPickTeam()
    {
        if (Country is { } country)
        {
            country.PickTeam();
            return;
        }
        int captain = Instructions.captainid;
        var club = Game.CurrentUserClubData!;
        var next = NextMatch;
        club.SquadHealthCheck(next, false);
        var team = new Team { teamID = club.ID, TeamType = (int)GameMode.Club };
        team.PickBestSide(Instructions.formationid, next, club.squad.CanSelectTeam(true));
        team.lineup.CopyTo(LineUp, 0);
        Team.PickPlayerRoles(team);
        for (int place = 0; place < Team.Starters; place++)
            SetPlayerRole(place, team.playerRoles[place]);
        SetPlayersToBestChoice();
        // The captain stays captain if he is chosen again, even if he only stands in for another.
        if (captain > 0 && Array.IndexOf(LineUp, captain, 0, Team.Starters) is > 0 and var leader)
            Instructions.captain.value = (byte)leader;
        NameTakers();
    }
}
