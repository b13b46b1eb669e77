namespace Zor.World;

/// <summary>The manager that clubs of a transfer tier expect.</summary>
public sealed class ManagerTier
{
    /// <summary>Ten times a manager's rating.</summary>
    public int MinManagerRating { get; set; }
}
