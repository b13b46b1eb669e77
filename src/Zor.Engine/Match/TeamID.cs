namespace ME;

/// <summary>The two sides of a match.</summary>
public enum TeamID
{
    UNDEFINED = -1,
    HOME = 0,
    AWAY = 1,
    BOTH = 2,
}
