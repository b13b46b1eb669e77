namespace ME;

/// <summary>What changes a player's form at a stroke.</summary>
public enum formAddonTypes
{
    GOAL = 1,
    YELLOW_CARD = 2,
    OWN_GOAL = 3,
    RED_CARD = 4,
    LOSING = 5,
}
