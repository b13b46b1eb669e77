namespace Zor.World;

/// <summary>The cameras for replays of goals.</summary>
public enum eReplayCameraID
{
    REPLAY_FOLLOW_BALL = 0,
    REPLAY_CROWD = 1,
    REPLAY_CROWD_BEHIND = 2,
    REPLAY_BEHIND_GOAL = 3,
    REPLAY_OPPOSITE_END = 4,
    REPLAY_GOAL_LINE = 5,
    REPLAY_AREA_LINE = 6,
    REPLAY_ABOVE_GOAL = 7,
    REPLAY_FAR_WIDE = 8,
    REPLAY_PENALTY_FAR_BEHIND = 9,
    REPLAY_CORNER_CLOSE = 10,
    REPLAY_CORNER_FAR = 11,
}
