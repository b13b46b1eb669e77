namespace Zor.World;

/// <summary>A talent that a manager can have.</summary>
public class ManagerTrait
{
    /// <summary>Its place in the catalogue.</summary>
    public int TraitID { get; set; }

    public string TraitName { get; set; } = "";

    public string Description { get; set; } = "";

    public ManagerType Type { get; set; }

    public ManagerTraitArea Area { get; set; }

    public ManagerTraitAffect Affect { get; set; }

    public bool Obtained { get; set; }

    /// <summary>Given with a badge, not bought.</summary>
    public bool BaseTrait { get; set; }

    public int LevelCount { get; set; }

    public List<ManagerTraitLevel> Levels { get; set; } = [];
}
