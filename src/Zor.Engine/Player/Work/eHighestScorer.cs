namespace ME;

/// <summary>Which option on the ball leads so far.</summary>
public enum eHighestScorer
{
    NONE = 0,
    BACK_PASS = 1,
    FORWARD_PASS = 2,
    LONG_BALL = 3,
    CROSS = 4,
    CLEARANCE_1 = 5,
    CLEARANCE_2 = 6,
    CLEARANCE_3 = 7,
    SPACE_BALL = 8,
    SHOOT = 9,
    DRIBBLE = 10,
}
