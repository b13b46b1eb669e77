namespace Zor.World;

/// <summary>The register of all players without a club.</summary>
public sealed class FreeAgentManager
{
    private const int LongestList = 100;
    private const int WantedEverywhere = 89;

    public OrderedDictionary<int, FreeAgent> allFreeAgentsList { get; set; } = [];

    /// <summary>The list that was last built for a club.</summary>
    public PlayerIdList AvailablePlayersList { get; } = new();

    public void Add(PlayerData playerData, short clubId)
    {
        Debug.Assert(playerData.IsFreeAgent, "Only players without a club are free agents");
        allFreeAgentsList.TryAdd(playerData.Id, new FreeAgent(playerData));
    }

    public void Remove(int playerId) => allFreeAgentsList.Remove(playerId);

    /// <summary>Whom a club could sign now, in the order of the register: he suits it, and would come.</summary>
    public List<int> SuitablePlayersForClub(Club clubData, PlayerPosition playerPosition)
    {
        var bids = TransfersController.GetInstance().TransferBidManager;
        return allFreeAgentsList
            .Values.Select(agent => agent.playerData)
            .Where(player =>
                (player.Position & (int)playerPosition) != 0
                && clubData.TransferTier.IsFreeAgentSuitableForClub(player, clubData)
                && !bids.PlayerHasTransferBid(player.Id)
                && (!ClubFit.IsWaiting(player) || player.RatingForClub(clubData.ID) >= PlayerData.PlayerTalkToClubRequiredScore)
            )
            .Select(player => player.Id)
            .ToList();
    }

    /// <summary>A hundred of those at most, in random order.</summary>
    public void BuildList(Club club)
    {
        BuildListForAssociationAndTier(club);
        AvailablePlayersList.Shuffle();
        AvailablePlayersList.List = AvailablePlayersList.List.Take(LongestList).ToList();
    }

    /// <summary>Compatriots and stars.</summary>
    public void BuildListForAssociationAndTier(Club club)
    {
        AvailablePlayersList.Clear();
        foreach (var player in allFreeAgentsList.Values.Select(agent => agent.playerData))
            if (
                (player.CountryDataID == club.AssociationID || player.RatingQuick >= WantedEverywhere)
                && club.TransferTier.IsFreeAgentSuitableForClub(player, club)
            )
                AvailablePlayersList.Add(player.Id, false);
    }

    public void RebuildList()
    {
        foreach (var player in Game.GetInstance().ActivePlayers.OfAssociation(Club.NoClubAssociationID))
            Add(player, 0);
    }
}
