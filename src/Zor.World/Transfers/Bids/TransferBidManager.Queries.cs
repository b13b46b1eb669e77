namespace Zor.World;

/// <remarks>Finding bids. A bid is called "unprocessed" while it can still lead to a transfer.</remarks>
public sealed partial class TransferBidManager
{
    private const short AnyClub = -1;

    public bool CanMakeBidForPlayer(int playerId) => UnprocessedBidCountForPlayer(playerId) < MaximumUnprocessedBidsPerPlayer;

    /// <param name="clubIdFrom">
    /// The bidding club, which is the player's own when it offers him a new contract; -1 for the first bid of any other club.
    /// </param>
    public TransferBid? UnprocessedBid(int playerId, short clubIdFrom) =>
        TransferBids.Find(bid =>
            bid.IsUnprocessedBidForPlayer(playerId) && (clubIdFrom == AnyClub ? bid.IsFromAnotherClub : bid.ClubBidFromId == clubIdFrom)
        );

    /// <summary>The status of the first unprocessed bid for a player, who must have one.</summary>
    public eBidStatus BidStatusForPlayer(int playerId) => UnprocessedBid(playerId, AnyClub)!.Processed;

    /// <summary>The unprocessed bids of other clubs for a player.</summary>
    public List<TransferBid> UnprocessedBidForPlayer(int playerId) =>
        TransferBids.FindAll(bid => bid.IsFromAnotherClub && bid.IsUnprocessedBidForPlayer(playerId));

    public List<AuctionBid> UnprocessedBidForPlayerAuction(int playerId) =>
        UnprocessedBidForPlayer(playerId).ConvertAll(bid => new AuctionBid(bid));

    public int UnprocessedBidCountForPlayer(int playerId) => UnprocessedBidForPlayer(playerId).Count;

    public bool HasUnprocessedBid(int playerId) => UnprocessedBid(playerId, AnyClub) != null;

    public bool HasUnprocessedBidFromClub(int playerId, short clubId) => UnprocessedBid(playerId, clubId) != null;

    public bool ClubHasFailedBidForPlayer(int playerId, short clubId) =>
        TransferBids.Exists(bid => bid.IsFailedBidForPlayerFromClub(playerId, clubId));

    public TransferBid? GetTransferBid(short clubID, int playerID) =>
        TransferBids.Find(bid => bid.IsBidFromClubForPlayer(clubID, playerID));

    /// <summary>Whether another club has bid for him lately, even without success.</summary>
    public bool PlayerHasTransferBid(int playerId)
    {
        foreach (var bid in TransferBids)
            if (bid.PlayerId == playerId && bid.IsFromAnotherClub)
                return true;
        return false;
    }

    /// <summary>Whether he has signed a new contract with the user since a date. This is only known for half a year.</summary>
    public bool HasRenewedSince(int playerId, DateTime since) =>
        TransferBids.Exists(bid => bid.IsRenewal && bid.PlayerId == playerId && bid.Date >= since);

    /// <summary>Whether the player is about to leave.</summary>
    public bool HasImminentTransferBid(int playerID) => TransferBids.Exists(bid => bid.IsImminentTransferBidForPlayer(playerID));

    public int UnprocessedBidCountFromClub(short clubId) => TransferBids.Count(bid => bid.IsUnprocessedBidForPlayerFromClub(clubId));

    /// <summary>How much a club must pay if all its bids are successful. One player can be left out.</summary>
    public long PromisedBy(short clubId, int exceptForPlayerId = 0)
    {
        long promised = 0;
        foreach (var bid in TransferBids)
            if (bid.ClubBidFromId == clubId && bid.PlayerId != exceptForPlayerId && bid.IsUnprocessedBidForPlayer(bid.PlayerId))
                promised += bid.Amount;
        foreach (var deal in Market.PendingTransferList.list)
            if (deal.ClubBidFromId == clubId)
                promised += deal.Amount;
        return promised;
    }

    /// <summary>Whether the club has not yet answered a bid for its player.</summary>
    public bool IsAnswerDue(int playerId, short clubId) =>
        TransferBids.Exists(bid => bid.PlayerId == playerId && bid.IsUnprocessedBidToClub(clubId));

    /// <summary>Whether a bid for the user's player, made on this day, lapses this morning unless he answers it before.</summary>
    public bool IsLastDayToAnswer(int playerId, DateTime day) =>
        TransferBids.Exists(bid => bid.PlayerId == playerId && bid.Date.Date == day && bid.IsLastDayToAnswer);

    /// <summary>Whether the player waits for a contract from the user, and gives up this morning.</summary>
    public bool IsLastDayToOffer(int playerId) => TransferBids.Exists(bid => bid.PlayerId == playerId && bid.IsLastDayToOffer);

    /// <summary>How many bids a club still has to answer.</summary>
    public int WaitingBidCountFromClub(short clubId) => TransferBids.Count(bid => bid.IsUnprocessedBidToClub(clubId));

    /// <summary>How many players wait for a contract offer from a club, without those who have broken off the talks.</summary>
    public int WaitingContractsCountFromClub(short clubId) =>
        TransferBids.Count(bid =>
            bid.IsWaitingContractFromClub(clubId) && !bid.HasContractBeenOffered && bid.IsUnprocessedBidForPlayer(bid.PlayerId)
        );

    /// <summary>Whether two clubs have bid for the same player lately.</summary>
    public bool ClubsHaveHadRivalBids(int club1Id, int club2Id, int maxDays)
    {
        var since = Game.GetInstance().CurrentDate.AddDays(-maxDays);
        return TransferBids.Exists(bid =>
            IsRecent(bid, club1Id) && TransferBids.Exists(other => other.PlayerId == bid.PlayerId && IsRecent(other, club2Id))
        );

        bool IsRecent(TransferBid bid, int club) => bid.ClubBidFromId == club && bid.Date > since;
    }

    /// <summary>Adds the ids of all players for whom other clubs have bid, even without success.</summary>
    public void AddTransfersInProgress(HashSet<int> playerIds)
    {
        foreach (var bid in TransferBids)
            if (bid.IsFromAnotherClub)
                playerIds.Add(bid.PlayerId);
    }
}
