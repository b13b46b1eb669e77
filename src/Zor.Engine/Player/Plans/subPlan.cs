namespace ME;

/// <summary>What a plan on the ball is for.</summary>
public enum subPlan
{
    NONE = 0,
    DRIBBLE = 1,
    TACKLE = 2,
    HOLD_BALL = 3,
    STANDOFF = 4,
    PASS = 5,
    SHOOT = 6,
    CONTROL = 7,
    DEFLECTION = 8,
    LONG_BALL = 9,
    CATCH_BALL = 10,
    SPACE_BALL = 11,
    INTERCEPT = 12,
    TURN = 13,
    PUNCH_BALL = 14,
}
