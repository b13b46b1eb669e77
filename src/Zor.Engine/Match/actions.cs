namespace ME;

/// <summary>What led from one state of the match to the next.</summary>
public enum @actions
{
    PASS = 1,
    DRIBBLE = 2,
    TACKLE = 3,
    INTERCEPT = 4,
    INTERCEPT_DRIBBLE = 5,
    SHOOT = 6,
    NONE = 7,
    CONTROL = 8,
    FOUL = 9,
    FAILED_TACKLE = 10,
    LONG_BALL = 11,
    HOLD_BALL = 12,
    WAIT_BALL = 13,
    CATCH_BALL = 14,
    PUNCH_BALL = 15,
    SPACE_BALL = 16,
    STANDOFF = 17,
    CROSS = 18,
    OFFSIDE = 19,
    OWN_GOAL = 20,
    TURN = 21,
    POSITION_BALL = 22,
}
