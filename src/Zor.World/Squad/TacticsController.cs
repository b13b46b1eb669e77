using ME;

namespace Zor.World;

/// <summary>Through it the user's line-up and instructions are read and changed. What it changes is at once what plays and what is saved.</summary>
public static partial class TacticsController
{
    private const int MostReserves = 7;

    /// <summary>The line-up, by player ids, and the instructions of the user's club, or of his country while he looks after that.</summary>
    public static cTactics MainSceneTactics => Country?.CurrentTactics ?? Game.GetInstance().CurrentManagedClub.currentTactics;

    /// <summary>Those of the first team who are in no place, the best first.</summary>
    public static List<PlayerData> squadPlayers =>
        Squad
            .playerData.Where(player => (Country != null || player.GetFirstTeam()) && !InStartingLineUp(player.Id))
            .OrderByDescending(player => player.Rating)
            .Take(MostReserves)
            .ToList();

    /// <summary>The copy that the user changes while his match is on; nothing outside a match.</summary>
    public static MatchTactics? MatchTactics { get; set; }

    /// <summary>What is being changed: the side of the running match, or else that of the club.</summary>
    public static cTactics Current => MatchTactics?.Edited ?? MainSceneTactics;

    private static int[] LineUp => Current.lineUp;

    private static cInstructions Instructions => Current.inst ??= new cInstructions();

    /// <summary>On the pitch or on the bench.</summary>
    public static bool InStartingLineUp(int playerID) => LineUp.Contains(playerID);

    /// <summary>Everybody keeps his place in the line-up, and so may stand elsewhere on the pitch.</summary>
    public static void SetFormationID(int formationID)
    {
        Instructions.formationid = (byte)formationID;
        FitRoles();
    }

    /// <summary>The instructions as the user has last set them by hand; those in force as long as he has tried no ready-made way to play.</summary>
    public static cInstructions OwnWay =>
        (
            MatchTactics != null ? MatchTactics.OwnWay
            : Country != null ? Country.OwnWay
            : Game.GetInstance().CurrentManagedClub.OwnWay
        ) ?? Instructions;

    /// <summary>What is set now is the user's own way to play.</summary>
    public static void KeepOwnWay()
    {
        var own = new cInstructions();
        own.copy(Instructions);
        if (MatchTactics != null)
            MatchTactics.OwnWay = own;
        else if (Country != null)
            Country.OwnWay = own;
        else
            Game.GetInstance().CurrentManagedClub.OwnWay = own;
    }

    /// <summary>How well the eleven know each other, 0 to 100.</summary>
    public static int GetTotalTeamCohesion() =>
        (int)MathF.Round(LineUp.Take(Team.Starters).Sum(id => id > 0 ? CohesionOf(Game.playerData(id)) : 0) / (float)Team.Starters);

    /// <summary>Repairs what no side can play with: men who have left, a formation without places, no keeper in goal, an empty place, or one man in two.</summary>
    /// <returns>Whether there was anything to repair.</returns>
    public static bool AutoPickIfInvalid()
    {
        int[] before = [.. LineUp];
        if (Country is { } country)
        {
            // Whoever was sent home has left his place to somebody; where nobody is left for it, the side is picked anew.
            if (HasStranger())
                ReplaceAbsent();
            if (HasStranger())
                country.PickTeam();

            bool HasStranger() => LineUp.Any(id => id > 0 && !Squad.players.Contains(id));
        }
        else
        {
            short club = Game.GetCurrentUserClubID();
            foreach (int id in LineUp.Where(id => id > 0 && Game.playerData(id).ClubId != club).ToList())
                Game.GetInstance().CurrentManagedClub.SwapDepartingPlayerFromLineup(Game.playerData(id), true, 0);
        }
        if (FormationData.Formations[Instructions.formationid].PosData.Length < Team.Starters)
        {
            Debug.LogError("Invalid custom formation");
            SetFormationID(0);
        }
        if (Fault() is { } fault)
        {
            Debug.LogError($"TacticsController: {fault}, calling AutoPick");
            AutoPickTeam();
        }
        return !before.SequenceEqual(LineUp);
    }

    /// <summary>Keepers change places only with keepers, except beside the pitch.</summary>
    public static bool PositionsCanSwap(int place, int playerID) =>
        place >= Team.Starters
        || LineUp[place] == 0
        || Game.playerData(LineUp[place]).IsGoalKeeper == Game.playerData(playerID).IsGoalKeeper;

    /// <summary>Two men of the line-up change places. Who leads and who takes the set pieces stays with the place.</summary>
    /// <returns>False when a keeper would have to play in the field or the other way round, or the match does not allow it.</returns>
    public static bool SwapPlayer(int place, int otherPlace)
    {
        if (MatchTactics?.Refusal(place, otherPlace) is { } refusal)
        {
            Helpers.ShowToast(refusal, ToastKind.Bad);
            return false;
        }
        if (!PositionsCanSwap(place, LineUp[otherPlace]) || !PositionsCanSwap(otherPlace, LineUp[place]))
            return RefuseKeeper();
        (LineUp[place], LineUp[otherPlace]) = (LineUp[otherPlace], LineUp[place]);
        NameTakers();
        return true;
    }

    /// <summary>Somebody from outside the line-up takes a place in it.</summary>
    /// <returns>False when a keeper would have to play in the field, or the other way round.</returns>
    public static bool AddPlayerToLineup(int playerID, int lineupIndex)
    {
        if (!PositionsCanSwap(lineupIndex, playerID))
            return RefuseKeeper();
        LineUp[lineupIndex] = playerID;
        NameTakers();
        return true;
    }

    private static bool RefuseKeeper()
    {
        Helpers.ShowToast(Translation.GetText("cust-tactics-keeper"), ToastKind.Bad);
        return false;
    }

    /// <summary>From here on a man is lost in a place of the formation.</summary>
    public const int Lost = 15;

    /// <summary>How badly a man suits a place of the formation: 0 is natural to him.</summary>
    public static int GetOutOfPosition(PlayerData player, int place) => Team.OutOfPosition(player, Instructions.formationid, place);

    /// <summary>Those of the line-up who cannot play before they have a number.</summary>
    public static IEnumerable<int> WithoutNumber => LineUp.Where(id => id > 0 && Game.playerData(id).SquadNo == 0);

    /// <summary>Whoever is in the line-up without a number gets one.</summary>
    public static void HandOutSquadNumbers()
    {
        foreach (int id in WithoutNumber)
            Game.playerData(id).SquadNo = Game.playerData(id).SetSquadNo(null);
    }

    private static string? Fault()
    {
        var ids = LineUp.ToList();
        return ids[0] > 0 && !Game.playerData(ids[0]).IsGoalKeeper ? "Goalkeeper not in goal"
            : ids.Contains(0) ? "Player with ID 0"
            : ids.Distinct().Count() < ids.Count ? "players duplicated in lineup"
            : null;
    }
}
