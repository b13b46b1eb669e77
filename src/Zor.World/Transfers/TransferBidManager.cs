namespace Zor.World;

/// <summary>All bids of the transfer market, in the order in which they were made.</summary>
public sealed partial class TransferBidManager
{
    /// <summary>From this rating on the user hears of moves between other clubs.</summary>
    public const byte UnmanagedBidRatingThreshold = 90;

    public const byte MaximumUnprocessedBidsPerPlayer = 3;

    /// <summary>The time that the user has to answer.</summary>
    public static readonly TimeSpan BidResponseDeadline = TimeSpan.FromDays(14);

    private static readonly TimeSpan OldTransferBids = TimeSpan.FromDays(90);

    /// <summary>For players of the user's club, since the day's round began.</summary>
    public short BidsForManagedPlayersThisTurn { get; set; }

    /// <summary>Players who do not talk to the user until the next window of his country opens.</summary>
    public List<int> TransferBlackList { get; set; } = [];

    public List<TransferBid> TransferBids { get; set; } = [];

    private static TransfersController Market => TransfersController.GetInstance();

    /// <summary>Whether the bid was placed. It is refused when nobody may bid for the player or the club cannot pay, and no club asks for a man who would not come so far or for so little.</summary>
    public bool PlaceTransferBid(short clubIdFrom, PlayerData playerData, float amount)
    {
        if (!CanPay(clubIdFrom, amount))
            return false;
        if (Game.IsUserClub(clubIdFrom))
            ForgetFailedBid(clubIdFrom, playerData.Id);
        else if (!ClubFit.IsThinkable(playerData, Game.clubData(clubIdFrom)!))
            return false;
        if (
            !playerData.IsEligibleForTransferBids
            || !CanMakeBidForPlayer(playerData.Id)
            || playerData.IsOutOfContractFor(Game.clubData(clubIdFrom)!)
            || Market.PendingTransferList.PendingTransfer(playerData.Id) != null
            // The user decides himself where his men go, and whom he asks.
            || !Game.IsUserClub(clubIdFrom) && !playerData.IsAtUserClub && !playerData.EarnsEnoughAt(Game.clubData(clubIdFrom)!)
        )
            return false;
        var bid = NewBid(clubIdFrom, playerData, (int)amount);
        AddBid(bid);
        if (bid.IsManagedClubBidFrom)
        {
            TransferTrackingManager.TransferBidSent(bid, 0);
            playerData.AddToShortList();
        }
        else if (playerData.IsAtUserClub)
        {
            BidsForManagedPlayersThisTurn++;
            playerData.BidForManagedPlayerReceived(bid);
        }
        else
        {
            bid.ConsiderInformingUserIfRelevant();
        }
        Market.AddClubToPlayerInterestedList(playerData.Id, clubIdFrom);
        return true;
    }

    public bool PlaceTransferBid(TransferPlayer transferPlayer) =>
        PlaceTransferBid(transferPlayer.ClubBidFromId, transferPlayer.playerData, transferPlayer.Amount);

    /// <summary>False only for a club that has tried before.</summary>
    public bool TryBidForPlayer(int playerId, short fromClubId)
    {
        if (HasUnprocessedBidFromClub(playerId, fromClubId) || ClubHasFailedBidForPlayer(playerId, fromClubId))
            return false;
        var player = Game.playerData(playerId);
        PlaceTransferBid(fromClubId, player, player.RequiredTransferBidAmount(true));
        return true;
    }

    /// <param name="maxBids">How many clubs try; 0 for all.</param>
    public void FindClubToBidForPlay(PlayerData playerData, List<Club> clubsInterested, int maxBids)
    {
        clubsInterested.Shuffle();
        int tries = 0;
        foreach (var club in clubsInterested)
            if (TryBidForPlayer(playerData.Id, club.ID) && ++tries == maxBids)
                return;
    }

    /// <summary>Nothing happens when the player cannot be had or the club has a bid for him already.</summary>
    public void AddBid(TransferBid bid)
    {
        if (Market.CanMakeBidOrLoanBidForPlayer(bid.PlayerId, bid.ClubBidFromId))
            TransferBids.Add(bid);
    }

    public void AddBids(IEnumerable<TransferBid> bids) => TransferBids.AddRange(bids);

    /// <summary>The club answers the user's price with a better bid, which takes the place of the old one.</summary>
    public void RaiseBid(TransferBid old, int amount)
    {
        if (!CanPay(old.ClubBidFromId, amount - old.Amount))
        {
            old.RejectTransferBid(eBidStatus.ClubRejectedNoMoreNegotiations, 0);
            return;
        }
        var bid = NewBid(old.ClubBidFromId, old.playerData, amount);
        RemoveTransferBid(old);
        TransferBids.Add(bid);
        BidsForManagedPlayersThisTurn++;
        bid.playerData.setLastBidDate(bid.Date);
        TransferTrackingManager.TransferBidReceived(bid);
    }

    /// <summary>The user may come back with a better offer at once.</summary>
    private void ForgetFailedBid(short clubId, int playerId) =>
        TransferBids.RemoveAll(bid => bid.IsFailedBidForPlayerFromClub(playerId, clubId) && !bid.IsUnprocessedBidForPlayer(playerId));

    private static bool CanPay(short clubId, float amount) =>
        Game.CurrentUserClub is { } user && user.ClubID == clubId
            ? user.Balance >= amount
            : Game.clubData(clubId)!.FreeTransferBudget >= amount;

    private static TransferBid NewBid(short clubIdFrom, PlayerData playerData, int amount) =>
        new()
        {
            Type = eType.Transfer,
            Date = Game.GetInstance().CurrentDate,
            PlayerId = playerData.Id,
            ClubBidFromId = clubIdFrom,
            ClubBidToId = playerData.ClubId,
            Amount = amount,
            // The clubs agree first.
            ContractInfo = null,
        };
}
