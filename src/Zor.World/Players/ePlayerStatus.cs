namespace Zor.World;

/// <summary>Whether a player is active, retired or newly generated.</summary>
public enum ePlayerStatus
{
    NORMAL = 0,
    RETIRED = 1,
    RESPAWNED = 2,
}
