namespace ME;

/// <summary>Where and when the ball hit or crossed something: the ground, a post, a line, a net, a wall.</summary>
public readonly record struct BallTouch(float time, v3d pos, BallTouchKind kind);
