namespace ME;

/// <summary>Something that the ball met, when and where.</summary>
public readonly record struct BallTouch(float time, v3d pos, BallTouchKind kind);
