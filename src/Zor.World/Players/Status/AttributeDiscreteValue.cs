namespace Zor.World;

/// <summary>The level at which the user sees a trait of character.</summary>
public enum AttributeDiscreteValue
{
    Low = 0,
    Medium = 1,
    High = 2,
}
