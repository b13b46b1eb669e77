namespace Zor.Desktop;

/// <summary>How a camera moves while it is on.</summary>
public enum CameraBehaviour
{
    STATIC = 0,

    /// <summary>Moves along the stand with the ball.</summary>
    TV = 1,

    /// <summary>Turns to follow the scorer.</summary>
    GOAL_CUTSCENE = 9,

    /// <summary>Moves behind the ball towards the goal.</summary>
    REPLAY_FOLLOW_BALL = 10,

    /// <summary>Turns to follow the ball, and zooms in more the further away it is.</summary>
    REPLAY_FOLLOW_AND_ZOOM = 12,

    /// <summary>Slides slowly along the touchline.</summary>
    PANORAMIC = 13,
}
