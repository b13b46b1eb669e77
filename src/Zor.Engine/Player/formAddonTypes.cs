namespace ME;

/// <summary>Events that change a player's form at once.</summary>
public enum formAddonTypes
{
    GOAL = 1,
    YELLOW_CARD = 2,
    OWN_GOAL = 3,
    RED_CARD = 4,
    LOSING = 5,
}
