namespace ME;

/// <summary>What a player is asked to be in his place.</summary>
public enum PlayerRoles
{
    EMPTY = 0,
    KEEPER = 1,
    MODERN_KEEPER = 2,
    STOPPER = 10,
    GENERAL_DEF = 11,
    BALL_PLAYING_DEF = 12,
    FULL_BACK = 13,
    WING_BACK = 14,
    BALL_WINNING_MID = 20,
    DEEP_LYING_PLAYMAKER = 21,
    BOX_TO_BOX = 22,
    GENERAL_MID = 23,
    PLAYMAKER = 24,
    WIDE_MID = 25,
    WINGER = 27,
    ADV_PLAYMAKER = 28,
    SUPPORT_STRIKER = 29,
    TARGET_MAN = 40,
    FINISHER = 41,
    WIDE_FORWARD = 42,
    DEEP_LYING_FORWARD = 43,
    GENERAL_FORWARD = 44,
}
