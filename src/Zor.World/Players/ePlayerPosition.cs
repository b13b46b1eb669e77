namespace Zor.World;

/// <summary>The primary role of a player.</summary>
public enum ePlayerPosition
{
    Goalkeeper = 0,
    Defender = 1,
    Midfielder = 2,
    Attacker = 3,
}
