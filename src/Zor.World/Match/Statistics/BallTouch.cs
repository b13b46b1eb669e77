using ME;

namespace Zor.World;

/// <summary>A player gets to the ball: where it was, whose he is and when.</summary>
public readonly record struct BallTouch(v3d posOfTouch, TeamID Team, int Player, float TimeOfTouch);
