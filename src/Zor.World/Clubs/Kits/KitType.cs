namespace Zor.World;

/// <summary>The kits that a data pack can give a club.</summary>
public enum KitType
{
    HOME = 0,
    AWAY = 1,
    GOALKEEPER = 2,
    GOALKEEPER_2 = 3,
}
