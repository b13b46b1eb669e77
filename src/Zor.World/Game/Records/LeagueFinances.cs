namespace Zor.World;

/// <summary>The clubs of a league by their profit.</summary>
public sealed class LeagueFinances
{
    public OrderedDictionary<short, double> keyValues { get; set; } = [];
}
