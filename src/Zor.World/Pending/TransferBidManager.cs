namespace Zor.World;

/// <summary>The bids of the transfer market.</summary>
[Pending("The transfer market: nobody bids for anybody.")]
public sealed class TransferBidManager
{
    public List<TransferBid> TransferBids { get; set; } = [];

    /// <summary>A new list.</summary>
    public List<int> PlayersWithBids => [];

    public int ManagedClubUnprocessedBids => 0;

    public bool HasUnprocessedBid(int playerId) => false;

    public int UnprocessedBidCountForPlayer(int playerId) => 0;

    public TransferBid? UnprocessedBid(int playerId, short clubId) => null;

    public List<TransferBid> UnprocessedBidForPlayer(int playerId) => [];

    public int UnprocessedBidCountFromClub(short clubId) => 0;

    public bool HasUnprocessedBidFromClub(int playerId, short clubId) => false;

    public bool HasImminentTransferBid(int playerId) => false;

    public bool PlayerHasTransferBid(int playerId) => false;

    public bool ClubHasFailedBidForPlayer(int playerId, short clubId) => false;

    /// <summary>Whether the bid was placed.</summary>
    public bool PlaceTransferBid(short clubIdFrom, PlayerData playerData, int amount) => false;

    public void AddBids(List<TransferBid> bids)
    {
    }

    /// <summary>Also takes the player off the loan list.</summary>
    public void RemoveUnprocessedTransferBids(int playerID) => TransfersController.GetInstance().LoanManager.RemovePlayerFromLoanList(playerID);
}
