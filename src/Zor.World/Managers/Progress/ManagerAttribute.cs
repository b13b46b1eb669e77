namespace Zor.World;

/// <summary>A skill that every manager has and can master.</summary>
public class ManagerAttribute
{
    /// <summary>The key of the skill's name.</summary>
    public string Name { get; set; } = "";

    public string Description { get; set; } = "";

    /// <summary>The factor that the skill applies to a value before it is mastered.</summary>
    public float ModAmount1 { get; set; }

    /// <summary>What is added to the factor, or subtracted from it, once the skill is mastered.</summary>
    public float ModAmount2 { get; set; }

    public bool ModAdd { get; set; }

    /// <summary>0 for a skill that cannot be learned.</summary>
    public int MaxLevel { get; set; }
}
