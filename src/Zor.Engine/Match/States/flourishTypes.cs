namespace ME;

/// <summary>How the scorer's team-mates join in.</summary>
public enum flourishTypes
{
    CHEERING,
    CLAPPING,
    FIST_PUMP,
    FLEX,
    NUMBER1,
    KISS_FINGER,
    MEXICAN_WAVE,
}
