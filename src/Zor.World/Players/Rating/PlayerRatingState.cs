namespace Zor.World;

/// <summary>Where a player stands on his way through a career.</summary>
public enum PlayerRatingState
{
    INCREASING = 0,
    PEAK = 1,
    DECLINING = 2,
}
