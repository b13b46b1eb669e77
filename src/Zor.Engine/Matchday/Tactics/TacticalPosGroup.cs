namespace ME;

/// <summary>Several tactical positions at once.</summary>
[Flags]
public enum TacticalPosGroup
{
    GK = 1 << TacticalPos.GK,
    DC = 1 << TacticalPos.DC,
    DLR = 1 << TacticalPos.DLR,
    DM = 1 << TacticalPos.DM,
    DMLR = 1 << TacticalPos.DMLR,
    MC = 1 << TacticalPos.MC,
    MLR = 1 << TacticalPos.MLR,
    AM = 1 << TacticalPos.AM,
    AMLR = 1 << TacticalPos.AMLR,
    FC = 1 << TacticalPos.FC,
    FLR = 1 << TacticalPos.FLR,
}
