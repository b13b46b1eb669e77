namespace ME;

/// <summary>What a player can do while his team has the ball.</summary>
public enum eAttackingDecisions
{
    UNKNOWN = -1,
    FOLLOW_FORMATION = 0,
    FORWARD_RUN_PEEL_AWAY = 1,
    FORWARD_RUN_BETWEEN_LINES = 2,
    FORWARD_RUN_MIDFIELD = 3,
    RUN_INTO_BOX = 4,
    OVERLAPPING_RUN = 5,
    SHOW_FOR_PASS = 6,
    LOOK_FOR_SPACE = 7,
    SUPPORT_PLAYER_ON_BALL = 8,
    RECEIVE_PASS = 9,
}
