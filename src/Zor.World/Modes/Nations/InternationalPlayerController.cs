namespace Zor.World;

/// <summary>Who plays, and who no longer plays, for his country.</summary>
public partial class InternationalPlayerController
{
    public OrderedDictionary<int, InternationalPlayer> InternationalPlayers { get; set; } = [];

    public OrderedDictionary<int, InternationalRetiree> InternationalRetiree { get; set; } = [];

    public InternationalPlayer CreateOrGetPlayer(PlayerData player)
    {
        if (!InternationalPlayers.TryGetValue(player.Id, out var known))
            InternationalPlayers[player.Id] = known = new InternationalPlayer { ID = player.Id };
        return known;
    }

    public bool IsRetired(int playerId) => InternationalRetiree.ContainsKey(playerId);
}
