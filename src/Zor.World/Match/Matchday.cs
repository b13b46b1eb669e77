namespace Zor.World;

/// <summary>A match day of the user.</summary>
public partial class Matchday
{
    public FlowPosition FlowPosition { get; set; }

    /// <summary>How a match ended for him.</summary>
    public enum MatchResult
    {
        Win = 0,
        Lose = 1,
        Draw = 2,
    }
}
