namespace Zor.World;

public partial class TransfersController
{
    public PendingTransferList PendingTransferList { get; } = new();

    /// <summary>Nobody bids before there is a market.</summary>
    public bool ManagedClubCanReceiveBid => false;

    /// <summary>Nobody sells before there is a market.</summary>
    public int TryBuyAPlayer(Club biddingClubData, PlayerPosition playerPosition) => 0;

    public bool PlayerOnBlackList(int playerId) => false;

    /// <summary>The user decides anew about a player who comes back.</summary>
    public void PlayerReturnFromLoan(PlayerData playerData, short clubId)
    {
        if (clubId == Game.GetCurrentUserClubID())
            RemoveFromTransferAvailabilityLists(playerData.Id);
        PendingTransferList.AddToRefreshList(clubId);
    }
}
