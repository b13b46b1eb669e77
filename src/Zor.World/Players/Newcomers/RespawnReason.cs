namespace Zor.World;

/// <summary>Why a new player comes into the world.</summary>
public enum RespawnReason
{
    Retirement = 0,
    EmergencyRespawn = 1,
    InternationalRetirement = 2,
}
