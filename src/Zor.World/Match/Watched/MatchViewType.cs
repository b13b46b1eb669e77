namespace Zor.World;

/// <summary>From where a match is seen.</summary>
public enum MatchViewType
{
    View_3D = 1,

    /// <summary>From above.</summary>
    View_2D = 2,
}
