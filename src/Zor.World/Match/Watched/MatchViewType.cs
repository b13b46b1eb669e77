namespace Zor.World;

/// <summary>The ways to show a match.</summary>
public enum MatchViewType
{
    View_3D = 1,

    /// <summary>From above.</summary>
    View_2D = 2,
}
