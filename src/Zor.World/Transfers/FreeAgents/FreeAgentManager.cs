namespace Zor.World;

/// <summary>The list of all players without a club.</summary>
public sealed class FreeAgentManager
{
    public OrderedDictionary<int, FreeAgent> allFreeAgentsList { get; set; } = [];

    public void Add(PlayerData playerData, short clubId)
    {
        Debug.Assert(playerData.IsFreeAgent, "Only players without a club are free agents");
        allFreeAgentsList.TryAdd(playerData.Id, new FreeAgent(playerData));
    }

    public void Remove(int playerId) => allFreeAgentsList.Remove(playerId);

    /// <summary>The players without a club who suit a club and would join it, in the order of the list.</summary>
    public List<int> SuitablePlayersForClub(Club clubData, PlayerPosition playerPosition)
    {
        var bids = TransfersController.GetInstance().TransferBidManager;
        return allFreeAgentsList
            .Values.Select(agent => agent.playerData)
            .Where(player =>
                (player.Position & (int)playerPosition) != 0
                && clubData.TransferTier.IsFreeAgentSuitableForClub(player, clubData)
                && !bids.PlayerHasTransferBid(player.Id)
                && ClubFit.Joins(player, clubData)
            )
            .Select(player => player.Id)
            .ToList();
    }

    public void RebuildList()
    {
        foreach (var player in Game.GetInstance().ActivePlayers.OfAssociation(Club.NoClubAssociationID))
            Add(player, 0);
    }
}
