namespace ME;

/// <summary>The foot that a player strikes with, or prefers.</summary>
public enum Foot
{
    RIGHT = 0,
    LEFT = 1,
    BOTH = 2,
}
