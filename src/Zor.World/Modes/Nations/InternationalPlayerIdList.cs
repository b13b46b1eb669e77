namespace Zor.World;

/// <summary>A squad in the making, with so many places for keepers and so many for all others.</summary>
public sealed class InternationalPlayerIdList
{
    private int requiredKeepers = InternationalTeam.MinKeeperCount;
    private int requiredOutfield = InternationalTeam.MaxSquadSize - InternationalTeam.MinKeeperCount;

    public List<int> List { get; } = [];

    public bool RequiresPlayers => requiredKeepers + requiredOutfield > 0;

    /// <summary>Takes everybody for whom there still is a place, in their order.</summary>
    public void AddRange(IEnumerable<PlayerData> players)
    {
        foreach (var player in players.TakeWhile(_ => RequiresPlayers))
            Add(player);
    }

    private void Add(PlayerData player)
    {
        ref int places = ref (player.IsGoalKeeper ? ref requiredKeepers : ref requiredOutfield);
        if (places == 0 || List.Contains(player.Id))
            return;
        places--;
        List.Add(player.Id);
    }
}
