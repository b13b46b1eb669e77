namespace ME;

/// <summary>What a player can do while the others have the ball.</summary>
public enum eDefensiveDecisions
{
    UNKNOWN = -1,
    FOLLOW_FORMATION = 0,
    HOLD_LINE = 1,
    MARK_SPACE = 2,
    MARK_PLAYER = 3,
    PRESSURE_BALL = 4,
    BLOCK_RUN = 5,
    COVER_TEAMMATE = 6,
    TACKLE = 7,
    SLIDE_TACKLE = 8,
    CLEARANCE = 9,
    INTERCEPT = 10,
    SHIELD_BALL = 11,
    BLOCK_SHOT = 12,
    BLOCK_CROSS = 13,
    KEEPER_CHARGE = 14,
}
