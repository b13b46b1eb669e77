namespace Zor.World;

/// <remarks>Chooses the user's team for him.</remarks>
public static partial class TacticsController
{
    /// <summary>
    /// Chooses the best available team for the next match, in the present formation. The other instructions stay as the user has set them.
    /// </summary>
    public static void AutoPickTeam()
    {
        if (Country == null)
            Game.CurrentUserClubData!.SquadHealthCheck(NextMatch, false);
        Pick();
    }

    private static void Pick()
    {
        var team = new Team();
        if (Country is { } country)
        {
            country.PickSide(team);
        }
        else
        {
            var club = Game.CurrentUserClubData!;
            (team.teamID, team.TeamType) = (club.ID, (int)GameMode.Club);
            team.PickBestSide(Instructions.formationid, NextMatch, club.squad.CanSelectTeam(true));
        }
        team.lineup.CopyTo(LineUp, 0);
        Team.PickPlayerRoles(team);
        for (int place = 0; place < Team.Starters; place++)
            SetPlayerRole(place, team.playerRoles[place]);
        SetPlayersToBestChoice();
        Current.isPicked = true;
    }

    /// <summary>
    /// Picks a side anew that the user has left to the assistant. Otherwise nobody who is fit again would return to it, whoever is tired would
    /// play on, and promises would be forgotten. The first keeper only rests in the cup if the user has read it. Nobody is signed, and
    /// whoever takes the penalties or has another duty still does.
    /// </summary>
    public static void RefreshPick()
    {
        if (!Current.isPicked)
            return;
        bool isToldOfRest = RestingKeeper != null;
        int captain = Current.captain;
        int[] owners = OwnersOfDuties();
        Pick();
        Current.captain = captain;
        owners.CopyTo(Current.takersAway, 0);
        NameTakers();
        if (isToldOfRest || RestingKeeper is not { } first || EventSystemController.PromiseOfNextMatch(LineUp[0]) == true)
            return;
        SwapPlayer(0, Array.IndexOf(LineUp, first.Id));
        // It is still the assistant's side.
        Current.isPicked = true;
    }

    /// <summary>The better goalkeeper who only sits on the bench, as the pick has it in a domestic cup; null when there is none.</summary>
    public static PlayerData? RestingKeeper =>
        Country == null && NextMatch is { competitiontype: (int)CompetitionType.Cup } && LineUp[0] > 0
            ? LineUp
                .Skip(Team.Starters)
                .Select(Game.playerData)
                .FirstOrDefault(player => player.IsGoalKeeper && player.Rating > Game.playerData(LineUp[0]).Rating)
            : null;
}
