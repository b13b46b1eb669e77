using ME;

namespace Zor.World;

/// <remarks>The players' roles, the captain and the set-piece takers.</remarks>
public static partial class TacticsController
{
    /// <summary>The place that is returned for an unknown duty.</summary>
    private const byte NoDuty = 7;

    private static readonly (TacticsInstructionRole Role, byte Attribute)[] Duties =
    [
        (TacticsInstructionRole.CAPTAIN, Attribs.Leadership),
        (TacticsInstructionRole.PEN_TAKER, Attribs.Penalties),
        (TacticsInstructionRole.FK_LEFT, Attribs.FreeKicks),
        (TacticsInstructionRole.FK_RIGHT, Attribs.FreeKicks),
        (TacticsInstructionRole.CORNER_LEFT, Attribs.Corners),
        (TacticsInstructionRole.CORNER_RIGHT, Attribs.Corners),
    ];

    /// <summary>The roles that a player in this place can have.</summary>
    public static IReadOnlyList<PlayerRoles> GetPlayerRoles(int lineupIndex) => Tactics.RolesIn(Instructions.formationid, lineupIndex);

    public static int GetPlayerRoleIndex(int lineupIndex) => Tactics.RoleIndex(Instructions, lineupIndex);

    public static void SetPlayerRole(int lineupIndex, int roleIndex)
    {
        Instructions.playerRoles[lineupIndex] = new TacticsRole(roleIndex);
        Current.isPicked = false;
    }

    /// <summary>The place in the line-up of the player who has a duty.</summary>
    public static byte GetPlayerInstructionIndex(TacticsInstructionRole role) => PlaceOf(role)?.value ?? NoDuty;

    /// <summary>Gives a duty to the player in a place.</summary>
    public static void AssignInstructionRole(TacticsInstructionRole role, int lineupIndex)
    {
        if (PlaceOf(role) is not { } place)
            return;
        place.value = (byte)lineupIndex;
        Current.takersAway[Array.FindIndex(Duties, duty => duty.Role == role)] = 0;
        if (role == TacticsInstructionRole.CAPTAIN)
            AppointCaptain(LineUp[lineupIndex]);
        NameTakers();
    }

    /// <summary>Stores the ids of the captain and the set-piece takers, after players or duties have changed places.</summary>
    internal static void NameTakers(cTactics tactics, PlayerSquad squad)
    {
        var inst = tactics.inst!;
        if (!squad.players.Contains(tactics.captain))
            tactics.captain = squad.players.Contains(inst.captainid) ? inst.captainid : tactics.lineUp[inst.captain.value];
        for (int duty = 0; duty < Duties.Length; duty++)
            if (
                tactics.takersAway[duty] is > 0 and var taker
                && Array.IndexOf(tactics.lineUp, taker, 0, Team.Starters) is >= 0 and var back
            )
                (PlaceOf(Duties[duty].Role, inst)!.value, tactics.takersAway[duty]) = ((byte)back, 0);
        if (Array.IndexOf(tactics.lineUp, tactics.captain, 0, Team.Starters) is >= 0 and var place)
            inst.captain.value = (byte)place;
        inst.NameTakers(tactics.lineUp);
    }

    /// <summary>Stores them for the team that is being changed. A captain chosen during a match only leads in that match.</summary>
    private static void NameTakers()
    {
        if (MatchTactics == null)
            NameTakers(MainSceneTactics, Squad);
        else
            Instructions.NameTakers(LineUp);
    }

    private static void AppointCaptain(int playerID)
    {
        if (MatchTactics == null)
            MainSceneTactics.captain = playerID;
    }

    /// <summary>The attribute that counts for a duty.</summary>
    public static byte GetDropDownAttribute(TacticsInstructionRole role) => Array.Find(Duties, duty => duty.Role == role).Attribute;

    /// <summary>How good the player in a place would be at a duty, on the scale that users see.</summary>
    public static int GetDutyRating(TacticsInstructionRole role, int lineupIndex) =>
        LineUp[lineupIndex] is > 0 and var id
            ? (int)MathF.Round(Attribs.GetAttributesForDisplay(Game.playerData(id)).attrsDisplay[GetDropDownAttribute(role)])
            : 0;

    /// <summary>Gives each duty to the outfield player who is best at it.</summary>
    public static void SetPlayersToBestChoice()
    {
        GiveToBest(Current, _ => true);
        Array.Clear(Current.takersAway);
        AppointCaptain(LineUp[Instructions.captain.value]);
        NameTakers();
    }

    /// <summary>The same for a side of which the user has just taken charge: nobody is its captain yet.</summary>
    internal static void AppointBest(cTactics tactics, PlayerSquad squad)
    {
        tactics.captain = tactics.inst!.captainid = 0;
        Array.Clear(tactics.takersAway);
        GiveToBest(tactics, _ => true);
        NameTakers(tactics, squad);
    }

    /// <summary>
    /// Gives the duties of a man who misses a match to those who are best at them, until he plays again. To be called when his place has
    /// been filled.
    /// </summary>
    private static void LendDuties(int absent, int place)
    {
        for (int duty = 0; duty < Duties.Length; duty++)
            if (PlaceOf(Duties[duty].Role)!.value == place && !Squad.players.Contains(Current.takersAway[duty]))
                Current.takersAway[duty] = absent;
        PassOnDuties(Current, Squad, place);
    }

    /// <summary>
    /// Gives the duties of a man who has left a side to those who are best at them, since whoever fills his place may be the worst. To be
    /// called when his place has been filled.
    /// </summary>
    internal static void PassOnDuties(cTactics tactics, PlayerSquad squad, int place)
    {
        GiveToBest(tactics, duty => duty.value == place);
        NameTakers(tactics, squad);
    }

    private static void GiveToBest(cTactics tactics, Predicate<TacticsOption> isOpen)
    {
        var inst = tactics.inst!;
        var open = Array.FindAll(Duties, duty => isOpen(PlaceOf(duty.Role, inst)!));
        if (open.Length == 0)
            return;
        var attributes = tactics
            .lineUp.Take(Team.Starters)
            .Select(id => id > 0 && !IsSentOff(id) ? Attribs.GetAttributesForDisplay(Game.playerData(id)).attrsDisplay : null)
            .ToList();
        foreach (var (role, attribute) in open)
        {
            var (place, best) = Enumerable
                .Range(1, Team.Starters - 1)
                .Select(place => (place, attributes[place]?[attribute] ?? 0))
                .MaxBy(entry => entry.Item2);
            if (best > 0)
                PlaceOf(role, inst)!.value = (byte)place;
        }
    }

    /// <summary>Whether a player was sent off. He stays in the line-up of the match but cannot play any more.</summary>
    public static bool IsSentOff(int playerID) => MatchTactics is { } match && match.Squad.isSentOff(match.IndexOf(playerID));

    /// <summary>
    /// To be called after older instructions have been loaded. Players who had a duty in them get it back wherever they play now, or as soon
    /// as they play again; the best players get the other duties.
    /// </summary>
    public static void KeepDuties()
    {
        GiveToBest(Current, _ => true);
        Current.isPicked = false;
        foreach (var (duty, (role, _)) in Duties.Index())
        {
            int id = IdBeside(role, Instructions);
            if (id == Current.takersAway[duty])
                continue;
            Current.takersAway[duty] = 0;
            if (id <= 0 || IsSentOff(id) || Array.IndexOf(LineUp, id, 0, Team.Starters) is not (>= 0 and var place))
                continue;
            PlaceOf(role)!.value = (byte)place;
            if (role == TacticsInstructionRole.CAPTAIN)
                AppointCaptain(id);
        }
        NameTakers();
    }

    /// <summary>The ids of those who have the duties, also of men who are away; 0 where somebody has left the squad.</summary>
    private static int[] OwnersOfDuties() =>
        [
            .. Duties
                .Index()
                .Select(duty => Current.takersAway[duty.Index] is > 0 and var away ? away : IdBeside(duty.Item.Role, Instructions))
                .Select(id => Squad.players.Contains(id) ? id : 0),
        ];

    /// <summary>Names in instructions that are kept those who have the duties, not those who only stand in for them.</summary>
    internal static void NameOwners(cInstructions kept)
    {
        kept.NameTakers(LineUp);
        foreach (var (duty, id) in Current.takersAway.Index())
            if (id > 0)
                IdBeside(Duties[duty].Role, kept) = id;
        if (Current.captain > 0)
            kept.captainid = Current.captain;
    }

    private static TacticsOption? PlaceOf(TacticsInstructionRole role) => PlaceOf(role, Instructions);

    private static TacticsOption? PlaceOf(TacticsInstructionRole role, cInstructions inst) =>
        role switch
        {
            TacticsInstructionRole.CAPTAIN => inst.captain,
            TacticsInstructionRole.PEN_TAKER => inst.penaltytaker,
            TacticsInstructionRole.FK_LEFT => inst.deadballtakerleft,
            TacticsInstructionRole.FK_RIGHT => inst.deadballtakerright,
            TacticsInstructionRole.CORNER_LEFT => inst.cornertakerleft,
            TacticsInstructionRole.CORNER_RIGHT => inst.cornertakerright,
            _ => null,
        };

    private static ref int IdBeside(TacticsInstructionRole role, cInstructions inst)
    {
        switch (role)
        {
            case TacticsInstructionRole.CAPTAIN:
                return ref inst.captainid;
            case TacticsInstructionRole.PEN_TAKER:
                return ref inst.penaltytakerid;
            case TacticsInstructionRole.FK_LEFT:
                return ref inst.deadballtakerleftid;
            case TacticsInstructionRole.FK_RIGHT:
                return ref inst.deadballtakerrightid;
            case TacticsInstructionRole.CORNER_LEFT:
                return ref inst.cornertakerleftid;
            default:
                return ref inst.cornertakerrightid;
        }
    }
}
