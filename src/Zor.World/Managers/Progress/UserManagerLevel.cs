namespace Zor.World;

/// <summary>A level of a manager.</summary>
public sealed class UserManagerLevel
{
    public int LevelID { get; set; }

    /// <summary>The experience needed for the next level.</summary>
    public int XPRequired { get; set; }

    public UserManagerLevelReward LevelReward { get; set; } = new();
}
