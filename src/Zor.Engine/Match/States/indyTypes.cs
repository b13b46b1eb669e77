namespace ME;

/// <summary>What keeps a person from following his team for a while.</summary>
public enum indyTypes
{
    NONE = 0,
    SLIDING = 1,
    DIVING = 2,
    PASSING = 3,
    FALLING = 4,
    OCCUPIED = 5,
    INJURED = 6,
}
