namespace Zor.World;

/// <summary>What a player is to his club when the world begins.</summary>
public enum SquadRole
{
    Eleven,
    Substitute,
    Youngster,
}
