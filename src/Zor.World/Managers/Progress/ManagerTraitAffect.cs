namespace Zor.World;

/// <summary>How a trait changes a value.</summary>
public enum ManagerTraitAffect
{
    IncreasePercentage = 0,
    ReductionPercentage = 1,
    IncreaseValue = 2,
    DecreaseValue = 3,
}
