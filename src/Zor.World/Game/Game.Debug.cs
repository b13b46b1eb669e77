namespace Zor.World;

public partial class Game
{
    /// <summary>How a developer wants the managed side's quick matches to end.</summary>
    public enum DebugForceResults
    {
        OFF = 0,
        WIN = 1,
        LOSE = 2,
        DRAW = 3,
    }

    public static DebugForceResults debugForceResults { get; set; }

    /// <summary>Whether a developer has ever changed this career by hand. Reports say so.</summary>
    public bool IsChangedByDeveloper { get; set; }
}
