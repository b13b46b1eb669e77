namespace Zor.World;

/// <summary>What a boost does for a player.</summary>
public enum BoostType
{
    None,
    Fitness,
    Morale,
    Chemistry,
    Suspension,
    Injury,
}
