namespace Zor.World;

/// <summary>Whether a player's way of playing lets him last.</summary>
public enum PlayerLongevity
{
    Good = 0,
    Poor = 1,
}
