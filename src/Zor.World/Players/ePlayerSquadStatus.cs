namespace Zor.World;

/// <summary>The role that a club gives a player.</summary>
public enum ePlayerSquadStatus
{
    None = 0,
    KeyPlayer = 1,
    FirstTeam = 2,
    Rotation = 3,
    Backup = 4,
    HotProspect = 5,
    Youngster = 6,
    NotNeeded = 7,
}
