namespace ME;

/// <summary>What kind of picture a moment of the match asks for.</summary>
public enum MatchEvent
{
    NONE,

    // Free play has one value for each camera of CameraMode, in the same order; further cameras count as the first.
    FREE_PLAY_TV,
    FREE_PLAY_PANORAMIC,
    FREE_PLAY_OVERVIEW,
    FREE_PLAY_STAND,

    FAST_FORWARD,
    FAST_FORWARD_2D,
    NORMAL_2D,
    NO_CELEBRATION,
    GOAL_CELEBRATION,
    GOAL_CELEBRATION_END,
    REPLAY_PART_1,
    REPLAY_PART_2,
    PREMATCH_LINEUP,
}
