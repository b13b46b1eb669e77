namespace Zor.World;

/// <summary>A level of a manager.</summary>
public sealed class UserManagerLevel
{
    public int LevelID { get; set; }

    /// <summary>Experience that leads to the next level.</summary>
    public int XPRequired { get; set; }

    public UserManagerLevelReward LevelReward { get; set; } = new();
}
