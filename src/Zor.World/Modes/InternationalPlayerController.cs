namespace Zor.World;

/// <summary>Who plays, and who no longer plays, for his country.</summary>
public partial class InternationalPlayerController
{
    public OrderedDictionary<int, InternationalPlayer> InternationalPlayers { get; set; } = [];

    public OrderedDictionary<int, InternationalRetiree> InternationalRetiree { get; set; } = [];

    public bool IsRetired(int playerId) => InternationalRetiree.ContainsKey(playerId);
}
