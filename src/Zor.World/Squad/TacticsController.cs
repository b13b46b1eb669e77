using ME;

namespace Zor.World;

/// <summary>Reads and changes the user's line-up and instructions. Changes take effect at once, for the next match and the save.</summary>
public static partial class TacticsController
{
    private const int MostReserves = 7;

    /// <summary>
    /// The line-up, as player ids, and the instructions of the user's club, or of his national team while he manages that.
    /// </summary>
    public static cTactics MainSceneTactics => Country?.CurrentTactics ?? Game.GetInstance().CurrentManagedClub.currentTactics;

    /// <summary>The best players of the first team who are neither in the eleven nor on the bench.</summary>
    public static List<PlayerData> squadPlayers =>
        Squad
            .playerData.Where(player => (Country != null || player.GetFirstTeam()) && !InStartingLineUp(player.Id))
            .OrderByDescending(player => player.Rating)
            .Take(MostReserves)
            .ToList();

    /// <summary>The tactics that the user changes during his match; null outside a match.</summary>
    public static MatchTactics? MatchTactics { get; set; }

    /// <summary>The tactics that are being changed: those of the running match, or else of the club or national team.</summary>
    public static cTactics Current => MatchTactics?.Edited ?? MainSceneTactics;

    private static int[] LineUp => Current.lineUp;

    private static cInstructions Instructions => Current.inst ??= new cInstructions();

    /// <summary>Whether a player is in the line-up, on the pitch or on the bench.</summary>
    public static bool InStartingLineUp(int playerID) => LineUp.Contains(playerID);

    /// <summary>Changes the formation. Players keep their places in the line-up, which may be elsewhere on the pitch now.</summary>
    public static void SetFormationID(int formationID) => Instructions.formationid = (byte)formationID;

    /// <summary>The instructions that the user last set by hand; the present ones if he has not tried a ready-made style since.</summary>
    public static cInstructions OwnWay =>
        (
            MatchTactics != null ? MatchTactics.OwnWay
            : Country != null ? Country.OwnWay
            : Game.GetInstance().CurrentManagedClub.OwnWay
        ) ?? Instructions;

    /// <summary>Remembers the present instructions as those that the user set by hand.</summary>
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

    /// <summary>The average cohesion of the eleven, 0 to 100.</summary>
    public static int GetTotalTeamCohesion() =>
        (int)MathF.Round(LineUp.Take(Team.Starters).Sum(id => id > 0 ? CohesionOf(Game.playerData(id)) : 0) / (float)Team.Starters);

    /// <summary>
    /// Repairs a line-up that cannot play: with players who have left, without a goalkeeper in goal, with an empty place or with one player
    /// in two places. An invalid formation is replaced too.
    /// </summary>
    /// <returns>Whether there was anything to repair.</returns>
    public static bool AutoPickIfInvalid()
    {
        int[] before = [.. LineUp];
        if (Country != null)
        {
            // Players who are no longer in the squad are replaced. If that is not possible, the whole team is chosen again.
            if (HasStranger())
                ReplaceAbsent();
            if (HasStranger())
                AutoPickTeam();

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
            SetFormationID(LastPlayedFormation());
        }
        if (Fault() is { } fault)
        {
            Debug.LogError($"TacticsController: {fault}, calling AutoPick");
            AutoPickTeam();
        }
        return !before.SequenceEqual(LineUp);
    }

    /// <summary>
    /// The formation of the side's last match. In older careers the user's other team could remove the one that this side had; 0 if that of
    /// the match is gone as well.
    /// </summary>
    private static int LastPlayedFormation()
    {
        short team = Country?.AssociationID ?? Game.GetCurrentUserClubID();
        var matches = Game.GetInstance().g_season.Schedule.Index.OfTeam(team, Country == null ? GameMode.Club : GameMode.International);
        var last = matches.LastOrDefault(match => match.IsPlayed);
        last?.RestoreFromSQL();
        int formation = last?.fixtureClubs?[last.HomeTeamID == team ? 0 : 1].formationId ?? 0;
        return HasPlaces(formation) ? formation : 0;
    }

    private static bool HasPlaces(int formation) =>
        FormationData.Formations.ElementAtOrDefault(formation) is { PosData.Length: Team.Starters };

    /// <summary>Whether a player may take a place: in the eleven a goalkeeper can only be replaced by another one.</summary>
    public static bool PositionsCanSwap(int place, int playerID) =>
        place >= Team.Starters
        || LineUp[place] == 0
        || Game.playerData(LineUp[place]).IsGoalKeeper == Game.playerData(playerID).IsGoalKeeper;

    /// <summary>Two players of the line-up change places. Duties such as taking corners stay with the place.</summary>
    /// <returns>False when a goalkeeper would leave the goal or an outfield player enter it, or the rules of the match forbid it.</returns>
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
        Current.isPicked = false;
        NameTakers();
        return true;
    }

    /// <summary>Puts a player from outside the line-up into a place.</summary>
    /// <returns>False when a goalkeeper would play in the field, or an outfield player in goal.</returns>
    public static bool AddPlayerToLineup(int playerID, int lineupIndex)
    {
        if (!PositionsCanSwap(lineupIndex, playerID))
            return RefuseKeeper();
        LineUp[lineupIndex] = playerID;
        Current.isPicked = false;
        NameTakers();
        return true;
    }

    private static bool RefuseKeeper()
    {
        Helpers.ShowToast(Translation.GetText("cust-tactics-keeper"), ToastKind.Bad);
        return false;
    }

    /// <summary>From this value of <see cref="GetOutOfPosition"/> on, a player is useless in his place.</summary>
    public const int Lost = 15;

    /// <summary>How badly a player suits a place of the formation; 0 is his natural position.</summary>
    public static int GetOutOfPosition(PlayerData player, int place) => Team.OutOfPosition(player, Instructions.formationid, place);

    /// <summary>Players of the line-up without a shirt number. They need one before they can play.</summary>
    public static IEnumerable<int> WithoutNumber => LineUp.Where(id => id > 0 && Game.playerData(id).SquadNo == 0);

    /// <summary>Gives a shirt number to each player of the line-up who has none.</summary>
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
