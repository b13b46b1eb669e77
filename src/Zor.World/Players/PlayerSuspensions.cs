namespace Zor.World;

/// <summary>The cards and bans of a tournament of national teams.</summary>
public partial class PlayerSuspensions
{
    /// <summary>Matches still to be missed, by player; who has no entry may play.</summary>
    public OrderedDictionary<int, int> MatchBan { get; set; } = [];

    /// <summary>Yellow cards that have not yet led to a ban.</summary>
    public OrderedDictionary<int, int> YellowCards { get; set; } = [];

    public PlayerSuspensionsConfig Config { get; set; } = new();
}
