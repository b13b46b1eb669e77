namespace Zor.World;

/// <remarks>The side that the game picks for the user.</remarks>
public static partial class TacticsController
{
    /// <summary>The best side that the next match allows, in the formation that is set. How it plays stays the user's business.</summary>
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
        // Nobody loses the armband for being picked again, even if he only wears it for another.
        if (captain > 0 && Array.IndexOf(LineUp, captain, 0, Team.Starters) is > 0 and var leader)
            Instructions.captain.value = (byte)leader;
        NameTakers();
    }
}
