namespace Zor.World;

/// <summary>What an outfield player's attributes add up to.</summary>
public enum GroupedOutfieldAttributes
{
    Defense = 0,
    Attack = 1,
    Tackling = 2,
    Shooting = 3,
    Passing = 4,
    Dribbling = 5,
    Strength = 6,
    Pace = 7,
}
