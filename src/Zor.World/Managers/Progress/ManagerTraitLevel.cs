namespace Zor.World;

/// <summary>One level of a trait.</summary>
public class ManagerTraitLevel
{
    /// <summary>The cost of the level in manager points.</summary>
    public int LevelCost { get; set; }

    /// <summary>The size of the effect. The kind of effect says whether it is a fraction or a plain number.</summary>
    public float AffectAmount { get; set; }

    public int RequiredBadgeLevel { get; set; }
}
