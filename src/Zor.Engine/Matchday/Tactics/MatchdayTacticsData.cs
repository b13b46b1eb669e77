using Zor.Core;

namespace ME;

/// <summary>The tables that turn a place of a formation into a tactical position, its roles and its natural opponents.</summary>
public static class MatchdayTacticsData
{
    public const float PRIORITY_FACTOR_DEFAULT = 1.0f;
    public const float PRIORITY_FACTOR_VERY_LOW = 0.6666667f;
    public const float PRIORITY_FACTOR_LOW = 0.4f;
    public const float PRIORITY_FACTOR_AVERAGE = 0.25f;
    public const float PRIORITY_FACTOR_HIGH = 0.14285715f;
    public const float PRIORITY_FACTOR_EXTREME = 0.071428575f;
    public const float PRIORITY_FACTOR_TOP = 0.035714287f;

    // csharpier-ignore
    private const PlayerPosition GK = PlayerPosition.GK, DL = PlayerPosition.DL, DC = PlayerPosition.DC, DR = PlayerPosition.DR,
        DML = PlayerPosition.DML, DMC = PlayerPosition.DMC, DMR = PlayerPosition.DMR,
        ML = PlayerPosition.ML, MC = PlayerPosition.MC, MR = PlayerPosition.MR,
        AML = PlayerPosition.AML, AMC = PlayerPosition.AMC, AMR = PlayerPosition.AMR,
        FL = PlayerPosition.FL, FC = PlayerPosition.FC, FR = PlayerPosition.FR;

    /// <summary>The grid of a formation by row and column; column 0 is the right flank.</summary>
    // csharpier-ignore
    private static readonly PlayerPosition[,] formationPositions =
    {
        { GK, GK, GK, GK, GK, GK, GK },
        { DR, DC, DC, DC, DC, DC, DL },
        { DR, DC, DC, DC, DC, DC, DL },
        { DMR, DMC, DMC, DMC, DMC, DMC, DML },
        { DMR, DMC, DMC, DMC, DMC, DMC, DML },
        { MR, MC, MC, MC, MC, MC, ML },
        { AMR, AMC, AMC, AMC, AMC, AMC, AML },
        { AMR, AMR, AMC, AMC, AMC, AML, AML },
        { FR, FR, FC, FC, FC, FL, FL },
        { FR, FR, FC, FC, FC, FL, FL },
    };

    // csharpier-ignore
    private static readonly PlayerRoles[][] availableRoles =
    [
        [PlayerRoles.EMPTY],
        [PlayerRoles.EMPTY],
        [PlayerRoles.KEEPER, PlayerRoles.MODERN_KEEPER],
        [PlayerRoles.GENERAL_DEF, PlayerRoles.STOPPER, PlayerRoles.BALL_PLAYING_DEF],
        [PlayerRoles.FULL_BACK, PlayerRoles.WING_BACK],
        [PlayerRoles.BALL_WINNING_MID, PlayerRoles.DEEP_LYING_PLAYMAKER, PlayerRoles.BOX_TO_BOX],
        [PlayerRoles.FULL_BACK, PlayerRoles.WING_BACK, PlayerRoles.WIDE_MID],
        [PlayerRoles.GENERAL_MID, PlayerRoles.BALL_WINNING_MID, PlayerRoles.BOX_TO_BOX, PlayerRoles.PLAYMAKER, PlayerRoles.ADV_PLAYMAKER],
        [PlayerRoles.WIDE_MID, PlayerRoles.WINGER, PlayerRoles.WING_BACK, PlayerRoles.PLAYMAKER],
        [PlayerRoles.ADV_PLAYMAKER, PlayerRoles.SUPPORT_STRIKER],
        [PlayerRoles.WINGER, PlayerRoles.ADV_PLAYMAKER, PlayerRoles.WIDE_FORWARD],
        [PlayerRoles.GENERAL_FORWARD, PlayerRoles.TARGET_MAN, PlayerRoles.FINISHER, PlayerRoles.DEEP_LYING_FORWARD],
        [PlayerRoles.WIDE_FORWARD, PlayerRoles.GENERAL_FORWARD, PlayerRoles.WINGER],
    ];

    /// <summary>
    /// How natural it is for a player of one position to mark one of another; rows and columns go from the central defender to the wide
    /// forward.
    /// </summary>
    // csharpier-ignore
    private static readonly byte[,] markingPriorities =
    {
        { 1, 1, 2, 2, 3, 3, 5, 4, 6, 5 },
        { 1, 3, 2, 3, 3, 4, 4, 5, 5, 6 },
        { 0, 0, 1, 1, 2, 2, 5, 4, 6, 3 },
        { 0, 3, 1, 3, 2, 4, 4, 5, 4, 6 },
        { 0, 0, 1, 1, 2, 2, 3, 3, 4, 4 },
        { 0, 5, 1, 6, 2, 6, 3, 5, 4, 5 },
        { 0, 0, 0, 0, 0, 0, 2, 2, 3, 3 },
        { 0, 0, 0, 0, 0, 0, 2, 2, 3, 3 },
        { 0, 0, 0, 0, 0, 0, 2, 2, 3, 3 },
        { 0, 0, 0, 0, 0, 0, 2, 2, 3, 3 },
    };

    /// <summary>The roles that a tactical position allows; a <see cref="TacticsRole"/> is an index into them.</summary>
    public static IReadOnlyList<PlayerRoles> AvailableRoles(TacticalPos position) => availableRoles[(int)position + 1];

    public static PlayerPosition GetFormationPosition(int[] formationValues) => formationPositions[formationValues[1], formationValues[0]];

    public static TacticalPos GetTacticalPosFromPosition(int[] formationValues) =>
        GetFormationPosition(formationValues) switch
        {
            GK => TacticalPos.GK,
            DL or DR => TacticalPos.DLR,
            DC or (DL | DC | DR) => TacticalPos.DC,
            DML or DMR => TacticalPos.DMLR,
            DMC or (DML | DMC | DMR) => TacticalPos.DM,
            ML or MR => TacticalPos.MLR,
            MC or (ML | MC | MR) => TacticalPos.MC,
            AML or AMR => TacticalPos.AMLR,
            AMC or (AML | AMC | AMR) => TacticalPos.AM,
            FL or FR => TacticalPos.FLR,
            FC or (FL | FC | FR) => TacticalPos.FC,
            _ => TacticalPos.UNKNOWN,
        };

    public static PosPriority GetMarkingPosPriority(TacticalPos yourTacticalPos, TacticalPos oppTacticalPos) =>
        yourTacticalPos < TacticalPos.DC || oppTacticalPos < TacticalPos.DC
            ? PosPriority.NONE
            : (PosPriority)markingPriorities[yourTacticalPos - TacticalPos.DC, oppTacticalPos - TacticalPos.DC];

    /// <summary>The role in the user's language.</summary>
    public static string GetRoleName(PlayerRoles instruction)
    {
        if (instruction == PlayerRoles.EMPTY)
            return "Empty";
        string name = Helpers.GetPlayerDescriptionString((int)instruction);
        return name.Length == 0 ? "Missing" : name;
    }

    /// <summary>The factor for the distance to an opponent whom a player could mark: the more natural the pairing, the smaller.</summary>
    public static float ConvertPriorityToFactor(PosPriority priority) =>
        priority switch
        {
            PosPriority.VERY_LOW => PRIORITY_FACTOR_VERY_LOW,
            PosPriority.LOW => PRIORITY_FACTOR_LOW,
            PosPriority.AVERAGE => PRIORITY_FACTOR_AVERAGE,
            PosPriority.HIGH => PRIORITY_FACTOR_HIGH,
            PosPriority.EXTREME => PRIORITY_FACTOR_EXTREME,
            PosPriority.TOP => PRIORITY_FACTOR_TOP,
            _ => PRIORITY_FACTOR_DEFAULT,
        };
}
