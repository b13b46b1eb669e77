namespace ME;

/// <summary>What a player does beside holding his place in the shape.</summary>
public enum formationActions
{
    NONE = 0,
    PRESSURE_POB = 1,
    MARKING = 2,
    HOLDING = 3,
    PRESS_BALL = 4,
    KEEPER_CHARGE = 5,
    MAKE_RUN = 6,
    BREAK_MARKER = 7,
}
