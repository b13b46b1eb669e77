using static ME.TacticalPosGroup;

namespace ME;

/// <summary>The groups of tactical positions that rules of shape and play ask for.</summary>
public static class cFormationConstants
{
    public const TacticalPosGroup POS_GK_DC_DLR = GK | DC | DLR;
    public const TacticalPosGroup POS_GK_DC_DLR_DM = GK | DC | DLR | DM;
    public const TacticalPosGroup POS_MC_MLR_AM_AMLR_FC_FLR = MC | MLR | AM | AMLR | FC | FLR;
    public const TacticalPosGroup POS_DC_DLR = DC | DLR;
    public const TacticalPosGroup POS_DM_MC = DM | MC;
    public const TacticalPosGroup POS_DM_DMLR_MC_MLR = DM | DMLR | MC | MLR;
    public const TacticalPosGroup POS_MC_MLR_AM_AMLR = MC | MLR | AM | AMLR;
    public const TacticalPosGroup POS_DM_MC_MLR_AM_AMLR = DM | MC | MLR | AM | AMLR;
    public const TacticalPosGroup POS_MLR_DMLR = MLR | DMLR;
    public const TacticalPosGroup POS_DLR_DMLR_MLR = DLR | DMLR | MLR;

    /// <summary>Includes the wide defensive midfielders, although its name leaves them out.</summary>
    public const TacticalPosGroup POS_DM_DLR_MC_MLR_AM_AMLR = DM | DMLR | MC | MLR | AM | AMLR;
    public const TacticalPosGroup POS_DC_DLR_DM_DMLR = DC | DLR | DM | DMLR;
    public const TacticalPosGroup POS_DLR_DMLR_MLR_AMLR = DLR | DMLR | MLR | AMLR;
    public const TacticalPosGroup POS_DM_DMLR = DM | DMLR;
    public const TacticalPosGroup POS_MC_MLR = MC | MLR;
    public const TacticalPosGroup POS_AM_AMLR = AM | AMLR;
    public const TacticalPosGroup POS_AM_AMLR_FLR = AM | AMLR | FLR;
    public const TacticalPosGroup POS_MC_AM_AMLR_FLR_FC = MC | AM | AMLR | FLR | FC;
    public const TacticalPosGroup POS_AMLR_FLR = AMLR | FLR;
    public const TacticalPosGroup POS_FC_FLR = FC | FLR;
    public const TacticalPosGroup POS_AM_AMLR_FC_FLR = AM | AMLR | FC | FLR;
}
