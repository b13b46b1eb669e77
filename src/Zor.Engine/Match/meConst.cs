namespace ME;

/// <summary>Constants of the ball, the stadium and the men that hold for every match.</summary>
public static class meConst
{
    public const float BALL_GRAVITY = 9.81f;
    public const float BALL_FRICTION = 0.2f;
    public const float BALL_AIR_FRICTION = 0.1f;
    public const float BALL_MASS = 0.4f;
    public const float DEG_TO_RAD = 0.017453292f;

    /// <summary>The step in which a flight is looked ahead. Not quite a thirtieth of a second, and the difference shows in matches.</summary>
    public const float gTimeStep = 0.0333333f;

    /// <summary>The coarser step for a ball that has just been touched.</summary>
    public const float gTimeStepDouble = 0.0666666f;
    public const float HEADER_JUMP_DISTANCE = 0.5f;

    /// <summary>How high a man has jumped at each step of a jump.</summary>
    public static ReadOnlySpan<float> JUMP_HEIGHT_LIST => [0f, 0f, 0f, 0f, 0.1f, 0.2f, 0.24f, 0.31f, 0.36f, 0.41f, 0.45f, 0.48f, 0.5f];
}
