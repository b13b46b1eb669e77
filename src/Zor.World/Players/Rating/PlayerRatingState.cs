namespace Zor.World;

/// <summary>Whether a player still improves, is at his peak or declines.</summary>
public enum PlayerRatingState
{
    INCREASING = 0,
    PEAK = 1,
    DECLINING = 2,
}
