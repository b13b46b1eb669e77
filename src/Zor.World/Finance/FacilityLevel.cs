namespace Zor.World;

/// <summary>What a facility's level asks for and brings.</summary>
public sealed class FacilityLevel
{
    public byte Level { get; set; }

    public int Cost { get; set; }

    public int DaysToComplete { get; set; }

    public int ManagerLevelRequired { get; set; }

    /// <summary>Amounts by the id of the upgrade, in the order in which they are listed.</summary>
    public OrderedDictionary<byte, float> Benefits { get; set; } = [];
}
