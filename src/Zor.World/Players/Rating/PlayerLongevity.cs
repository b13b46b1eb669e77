namespace Zor.World;

/// <summary>Whether a player's type lets him stay good until a high age.</summary>
public enum PlayerLongevity
{
    Good = 0,
    Poor = 1,
}
