namespace ME;

/// <summary>How natural it is for a player to mark a certain opponent.</summary>
public enum PosPriority
{
    NONE,
    VERY_LOW,
    LOW,
    AVERAGE,
    HIGH,
    EXTREME,
    TOP,
}
