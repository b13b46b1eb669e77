namespace Zor.World;

/// <summary>How well two personality colours go together.</summary>
public enum RGYBCompatibility
{
    Low = 0,
    Medium = 1,
    High = 2,
}
