using ME;

namespace Zor.World;

/// <summary>Where the ball was at a time, and who had it.</summary>
public readonly record struct BallPosition(float time, uint packed, TeamID teamOnBall, int playerOnBall)
{
    public v3d Position => StatsPositionConverter.UnconvertPosition(packed);
}
