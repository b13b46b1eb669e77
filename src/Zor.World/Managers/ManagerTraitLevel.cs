namespace Zor.World;

/// <summary>One level of a trait.</summary>
public class ManagerTraitLevel
{
    /// <summary>In manager points.</summary>
    public int LevelCost { get; set; }

    /// <summary>A fraction or a plain number, as the trait's effect says.</summary>
    public float AffectAmount { get; set; }

    public int RequiredBadgeLevel { get; set; }
}
