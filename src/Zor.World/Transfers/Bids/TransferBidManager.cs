namespace Zor.World;

/// <summary>All transfer bids, in the order in which they were made.</summary>
public sealed partial class TransferBidManager
{
    /// <summary>From this rating on the user hears of a player's transfer between other clubs.</summary>
    public const byte UnmanagedBidRatingThreshold = 90;

    public const byte MaximumUnprocessedBidsPerPlayer = 3;

    /// <summary>How long the user has to answer a bid.</summary>
    public static readonly TimeSpan BidResponseDeadline = TimeSpan.FromDays(14);

    private static readonly TimeSpan OldTransferBids = TimeSpan.FromDays(90);

    /// <summary>For how long it is known that one of the user's players has renewed his contract. Until then he does not ask again.</summary>
    private static readonly TimeSpan OldRenewals = TimeSpan.FromDays(180);

    /// <summary>How many bids for the user's players have been made today.</summary>
    public short BidsForManagedPlayersThisTurn { get; set; }

    /// <summary>Players who do not talk to the user until the next transfer window of his country opens.</summary>
    public List<int> TransferBlackList { get; set; } = [];

    public List<TransferBid> TransferBids { get; set; } = [];

    private static TransfersController Market => TransfersController.GetInstance();

    /// <summary>
    /// Makes a bid; false when it was refused. That happens if the club cannot pay, if nobody may bid for the player, or if he would not
    /// join a club so far away or for so little money.
    /// </summary>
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
            // This test does not apply to the user: he decides himself for whom he bids and where his players go.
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

    /// <summary>Lets a club bid for a player; false only if it has already tried.</summary>
    public bool TryBidForPlayer(int playerId, short fromClubId)
    {
        if (HasUnprocessedBidFromClub(playerId, fromClubId) || ClubHasFailedBidForPlayer(playerId, fromClubId))
            return false;
        var player = Game.playerData(playerId);
        PlaceTransferBid(fromClubId, player, player.RequiredTransferBidAmount(true));
        return true;
    }

    /// <param name="maxBids">How many clubs may bid; 0 for all.</param>
    public void FindClubToBidForPlay(PlayerData playerData, List<Club> clubsInterested, int maxBids)
    {
        clubsInterested.Shuffle();
        int tries = 0;
        foreach (var club in clubsInterested)
            if (TryBidForPlayer(playerData.Id, club.ID) && ++tries == maxBids)
                return;
    }

    /// <summary>Adds a bid, unless the player cannot be signed or the club has already bid for him.</summary>
    public void AddBid(TransferBid bid)
    {
        if (Market.CanMakeBidOrLoanBidForPlayer(bid.PlayerId, bid.ClubBidFromId))
            TransferBids.Add(bid);
    }

    public void AddBids(IEnumerable<TransferBid> bids) => TransferBids.AddRange(bids);

    /// <summary>Replaces a club's bid by a higher one, after the user has asked for more money.</summary>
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

    /// <summary>Removes failed bids of a club, so that the user can make a better one at once.</summary>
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
            // Terms are only offered after the clubs have agreed.
            ContractInfo = null,
        };
}
