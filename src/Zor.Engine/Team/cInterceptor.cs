namespace ME;

/// <summary>A man near a straight path of the ball, with the times that both need to the nearest point.</summary>
public readonly record struct cInterceptor(
    int playerNum,
    v3d point,
    float ratio,
    float dToPlayer,
    float tToPlayer,
    float dToPoint,
    float tToPoint
);
