namespace ME;

/// <summary>What a player can do with the ball.</summary>
public enum eOnBallDecisions
{
    UNKNOWN = -1,
    PASS_FORWARDS = 0,
    PASS_BACKWARDS = 1,
    CROSS = 2,
    LONG_BALL = 3,
    CLEARANCE = 4,
    DRIBBLE_FORWARDS = 5,
    SHOOT = 6,
    STANDOFF = 7,
    SPACE_BALL = 8,
    THROUGH_BALL = 9,
    CONTROL = 10,
    HOLD_BALL = 11,
    KEEPER_ACTION = 12,
    TACKLE = 13,
    INTERCEPT_SELF = 14,
}
