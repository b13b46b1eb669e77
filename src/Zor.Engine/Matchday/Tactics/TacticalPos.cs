namespace ME;

/// <summary>Where on the pitch a place of a formation plays, either flank counted as one.</summary>
public enum TacticalPos
{
    UNKNOWN = -1,
    ALL_ROLES = 0,
    GK = 1,
    DC = 2,
    DLR = 3,
    DM = 4,
    DMLR = 5,
    MC = 6,
    MLR = 7,
    AM = 8,
    AMLR = 9,
    FC = 10,
    FLR = 11,
}
