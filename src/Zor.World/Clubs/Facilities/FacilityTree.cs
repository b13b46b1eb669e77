namespace Zor.World;

/// <summary>The levels of a facility, the first one first.</summary>
public sealed class FacilityTree
{
    public List<FacilityLevel> Levels { get; set; } = [];
}
