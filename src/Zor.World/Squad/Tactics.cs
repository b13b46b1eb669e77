using ME;

namespace Zor.World;

/// <summary>What instructions, places and roles are called, and how they relate.</summary>
/// <remarks>The grid of positions and the roles are the match engine's own, so that both mean the same by them.</remarks>
public static partial class Tactics
{
    private const int GridRows = 10;
    private const int GridColumns = 7;

    /// <summary>A player's role is stored as its place in the list of his tactical position.</summary>
    public static readonly IReadOnlyDictionary<TacticalPos, IReadOnlyList<PlayerRoles>> AvailableRoles = Enum.GetValues<TacticalPos>()
        .ToDictionary(position => position, MatchdayTacticsData.AvailableRoles);

    /// <summary>By row and column, in the language of the last <see cref="RefreshFormationPositionNames"/>.</summary>
    public static readonly string[,] formationPositionNames = new string[GridRows, GridColumns];

    /// <summary>Rows: a centre back, a full back, the two defensive midfielders, midfield, attack. Columns: opponents from centre back to wide forward.</summary>
    // csharpier-ignore
    private static readonly byte[,] markingPriorities =
    {
        { 1, 1, 2, 2, 3, 3, 5, 4, 6, 5 },
        { 1, 3, 2, 3, 3, 4, 4, 5, 4, 6 },
        { 0, 0, 1, 1, 2, 2, 5, 4, 4, 3 },
        { 0, 3, 1, 3, 2, 3, 4, 5, 4, 4 },
        { 0, 0, 1, 1, 2, 2, 3, 3, 4, 4 },
        { 0, 0, 0, 0, 0, 0, 2, 2, 3, 3 },
    };

    static Tactics() => RefreshFormationPositionNames();

    /// <param name="formationValues">Column and row, as in all that follow.</param>
    public static PlayerPosition GetFormationPosition(int[] formationValues) => MatchdayTacticsData.GetFormationPosition(formationValues);

    public static string GetFormationPositionName(int[] formationValues) => formationPositionNames[formationValues[1], formationValues[0]];

    public static TacticalPos GetTacticalPosFromPosition(int[] formationValues) =>
        MatchdayTacticsData.GetTacticalPosFromPosition(formationValues);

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

    /// <summary>How much a player in one place should look after an opponent in another.</summary>
    public static PosPriority GetMarkingPosPriority(TacticalPos yourTacticalPos, TacticalPos oppTacticalPos)
    {
        int row = yourTacticalPos switch
        {
            TacticalPos.DC => 0,
            TacticalPos.DLR => 1,
            TacticalPos.DM => 2,
            TacticalPos.DMLR => 3,
            TacticalPos.MC or TacticalPos.MLR => 4,
            TacticalPos.AM or TacticalPos.AMLR or TacticalPos.FC or TacticalPos.FLR => 5,
            _ => -1,
        };
        return row < 0 || oppTacticalPos < TacticalPos.DC
            ? PosPriority.NONE
            : (PosPriority)markingPriorities[row, oppTacticalPos - TacticalPos.DC];
    }
}
