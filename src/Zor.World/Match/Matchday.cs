namespace Zor.World;

/// <summary>A match day of the user.</summary>
public static partial class Matchday
{
    /// <summary>How a match ended for him.</summary>
    public enum MatchResult
    {
        Win = 0,
        Lose = 1,
        Draw = 2,
    }
}
