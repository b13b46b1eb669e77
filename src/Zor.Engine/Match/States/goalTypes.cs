namespace ME;

/// <summary>How a goal counts in the statistics; results store the numbers.</summary>
public enum goalTypes
{
    OPEN_PLAY = 0,
    PENALTY = 1,
    OWN_GOAL = 4,
}
