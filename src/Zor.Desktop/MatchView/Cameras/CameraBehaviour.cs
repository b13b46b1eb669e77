namespace Zor.Desktop;

/// <summary>What a camera does while it is on.</summary>
public enum CameraBehaviour
{
    STATIC = 0,

    /// <summary>Goes along the stand with the ball.</summary>
    TV = 1,

    /// <summary>Turns after the scorer.</summary>
    GOAL_CUTSCENE = 9,

    /// <summary>Runs behind the ball towards the goal.</summary>
    REPLAY_FOLLOW_BALL = 10,

    /// <summary>Turns after the ball, and zooms the more the further it is.</summary>
    REPLAY_FOLLOW_AND_ZOOM = 12,

    /// <summary>Slides slowly along the touchline.</summary>
    PANORAMIC = 13,
}
