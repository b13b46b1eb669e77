namespace Zor.World;

/// <summary>The injuries of the world by player.</summary>
public partial class InjuredPlayers
{
    /// <summary>At most one for each player.</summary>
    public OrderedDictionary<int, InjuredPlayer> Injuries { get; set; } = [];

    public OrderedDictionary<int, List<InjuredPlayer>> InjuriesThisSeason { get; set; } = [];

    /// <summary>Those that ended since the last save.</summary>
    public OrderedDictionary<int, List<InjuredPlayer>> InjuriesCompleted { get; set; } = [];
}
