namespace Zor.World;

/// <summary>The levels of a manager by number.</summary>
public sealed class UserManagerLevels
{
    public Dictionary<int, UserManagerLevel> Levels { get; set; } = [];
}
