namespace Zor.World;

/// <summary>A skill that every manager has and can master.</summary>
public class ManagerAttribute
{
    /// <summary>The key of its text.</summary>
    public string Name { get; set; } = "";

    public string Description { get; set; } = "";

    /// <summary>What a value is multiplied by until the skill is mastered.</summary>
    public float ModAmount1 { get; set; }

    /// <summary>What mastery adds to that, or takes from it.</summary>
    public float ModAmount2 { get; set; }

    public bool ModAdd { get; set; }

    /// <summary>0 for a skill that cannot be learned.</summary>
    public int MaxLevel { get; set; }
}
