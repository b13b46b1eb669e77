namespace Zor.World;

/// <remarks>The side that the game picks for the user.</remarks>
public static partial class TacticsController
{
    private const int PoorFitness = 69;

    /// <summary>The best side that the next match allows, in the formation that is set. How it plays stays the user's business.</summary>
    public static void AutoPickTeam()
    {
        if (Country is { } country)
        {
            country.PickTeam();
            return;
        }
        var club = Game.CurrentUserClubData!;
        var next = NextMatch;
        club.SquadHealthCheck(next, false);
        var team = new Team { teamID = club.ID, TeamType = (int)GameMode.Club };
        team.PickClubTeam(
            Instructions.formationid,
            Team.PickStrongest,
            next?.competitiontype ?? -1,
            next?.CompetitionID ?? -1,
            club.squad.CanSelectTeam(true),
            false
        );
        team.lineup.CopyTo(LineUp, 0);
        Settle();
        LineUp.CopyTo(team.lineup, 0);
        team.formationid = Instructions.formationid;
        Team.PickPlayerRoles(team);
        for (int place = 0; place < Team.Starters; place++)
            SetPlayerRole(place, team.playerRoles[place]);
        SetPlayersToBestChoice();
    }

    /// <summary>Two men change places as long as the eleven gain by it, so that nobody sits on the bench who would do better than a man in the field.</summary>
    private static void Settle()
    {
        bool hasChanged;
        do
        {
            hasChanged = false;
            for (int place = 1; place < Team.Starters; place++)
            for (int other = place + 1; other < LineUp.Length; other++)
            {
                if (LineUp[place] == 0 || LineUp[other] == 0)
                    continue;
                var (here, there) = (Game.playerData(LineUp[place]), Game.playerData(LineUp[other]));
                if (here.IsGoalKeeper || there.IsGoalKeeper || other >= Team.Starters && there.Fitness <= PoorFitness)
                    continue;
                if (ValueAt(there, place) + ValueAt(here, other) <= ValueAt(here, place) + ValueAt(there, other))
                    continue;
                (LineUp[place], LineUp[other]) = (LineUp[other], LineUp[place]);
                hasChanged = true;
            }
        } while (hasChanged);

        static int ValueAt(PlayerData player, int place) => place < Team.Starters ? player.Rating - GetOutOfPosition(player, place) : 0;
    }
}
