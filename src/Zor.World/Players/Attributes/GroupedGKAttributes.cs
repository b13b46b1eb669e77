namespace Zor.World;

/// <summary>What a keeper's attributes add up to.</summary>
public enum GroupedGKAttributes
{
    Defense = 0,
    Attack = 1,
    Saving = 2,
    Passing = 3,
    OneOnOne = 4,
    Aerial = 5,
}
