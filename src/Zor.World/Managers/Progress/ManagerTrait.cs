namespace Zor.World;

/// <summary>A talent that a manager can have.</summary>
public class ManagerTrait
{
    /// <summary>The trait's place in the catalogue.</summary>
    public int TraitID { get; set; }

    /// <summary>The key of the trait's name.</summary>
    public string TraitName { get; set; } = "";

    public string Description { get; set; } = "";

    public ManagerType Type { get; set; }

    public ManagerTraitArea Area { get; set; }

    public ManagerTraitAffect Affect { get; set; }

    public bool Obtained { get; set; }

    /// <summary>Whether the trait comes with a badge and is not bought.</summary>
    public bool BaseTrait { get; set; }

    public int LevelCount { get; set; }

    public List<ManagerTraitLevel> Levels { get; set; } = [];

    /// <summary>The effect of a level as the user reads it, with fractions in percent.</summary>
    public float GetAffectAmount(int level) =>
        Affect switch
        {
            ManagerTraitAffect.IncreasePercentage or ManagerTraitAffect.ReductionPercentage => Levels[level].AffectAmount * 100,
            ManagerTraitAffect.IncreaseValue or ManagerTraitAffect.DecreaseValue => Levels[level].AffectAmount,
            _ => 1,
        };
}
