namespace Zor.World;

/// <summary>How good a manager must be for clubs of a transfer tier.</summary>
public sealed class ManagerTier
{
    /// <summary>The lowest rating, times ten.</summary>
    public int MinManagerRating { get; set; }
}
