using ME;

namespace Zor.World;

/// <summary>The names of instructions, positions and roles, and how they relate.</summary>
/// <remarks>The grid of positions and the roles are the match engine's own, so that both mean the same by them.</remarks>
public static partial class Tactics
{
    private const int GridRows = 10;
    private const int GridColumns = 7;

    /// <summary>The roles for each tactical position. A player's role is stored as its index in this list.</summary>
    public static readonly IReadOnlyDictionary<TacticalPos, IReadOnlyList<PlayerRoles>> AvailableRoles = Enum.GetValues<TacticalPos>()
        .ToDictionary(position => position, MatchdayTacticsData.AvailableRoles);

    /// <summary>
    /// The names of positions by row and column, in the language of the last <see cref="RefreshFormationPositionNames"/>.
    /// </summary>
    public static readonly string[,] formationPositionNames = new string[GridRows, GridColumns];

    static Tactics() => RefreshFormationPositionNames();

    /// <param name="formationValues">Column and row on the pitch, as in all methods below.</param>
    public static PlayerPosition GetFormationPosition(int[] formationValues) => MatchdayTacticsData.GetFormationPosition(formationValues);

    public static string GetFormationPositionName(int[] formationValues) => formationPositionNames[formationValues[1], formationValues[0]];

    public static TacticalPos GetTacticalPosFromPosition(int[] formationValues) =>
        MatchdayTacticsData.GetTacticalPosFromPosition(formationValues);

    /// <summary>The roles that a player in a place of a formation can have.</summary>
    public static IReadOnlyList<PlayerRoles> RolesIn(int formation, int place) =>
        AvailableRoles[GetTacticalPosFromPosition(PlayedFormations.PlacesOf(formation)[place].pos)];

    /// <summary>
    /// Which of these roles a player has. He keeps the number of the role that he was given, so that he has it again when he comes back from
    /// a place with fewer roles; there he has the last one.
    /// </summary>
    public static int RoleIndex(cInstructions inst, int place) =>
        Math.Clamp(inst.playerRoles[place]?.value ?? 0, 0, RolesIn(inst.formationid, place).Count - 1);

    /// <summary>Whether a place of a formation is that of a forward in the middle.</summary>
    public static bool IsStriker(int formation, int place) =>
        GetTacticalPosFromPosition(FormationData.Formations[formation].PosData[place].pos) == TacticalPos.FC;

    public static void RefreshFormationPositionNames()
    {
        for (int row = 0; row < GridRows; row++)
        for (int column = 0; column < GridColumns; column++)
            formationPositionNames[row, column] = Helpers.GetPlayerPositionString((int)GetFormationPosition([column, row]), false);
    }

    public static string GetRoleName(PlayerRoles instruction)
    {
        if (instruction == PlayerRoles.EMPTY)
            return "Empty";
        string name = Helpers.GetPlayerDescriptionString((int)instruction);
        return name.Length == 0 ? "Missing" : name;
    }
}
