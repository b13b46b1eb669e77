namespace Zor.World;

/// <summary>The bids of an auction, one for each club.</summary>
public sealed class AuctionBidList
{
    /// <summary>The most clubs with which an auction begins.</summary>
    public const int MaxClubsToBid = 4;

    public List<AuctionBid> Bids { get; } = [];

    public bool AreAllBidsWithdrawn => Bids.TrueForAll(bid => bid.IsCancelled);

    public bool OnlyBidLeft => Bids.Count(bid => !bid.IsCancelled) == 1;

    /// <summary>The highest bid that still stands; of equal ones the first.</summary>
    public AuctionBid? HighestBid => Bids.Where(bid => !bid.IsCancelled && bid.Amount > 0).MaxBy(bid => bid.Amount);

    private AuctionBid? UsersBid => Bids.Find(bid => bid.IsManagedClubBidFrom);

    /// <summary>Fills the list with the clubs for which the player would be most useful, of those that can pay.</summary>
    public void Create(PlayerData playerData, List<Club> clubs, int requiredBidAmount)
    {
        Bids.Clear();
        foreach (var club in clubs)
            if (
                club.FreeTransferBudget >= requiredBidAmount
                && new AuctionBid(playerData, club.ID, 0) is var bid
                && bid.Amount <= club.FreeTransferBudget
            )
                TryAdd(bid);
        Replace(Bids.OrderByDescending(bid => bid.Desirability).Take(MaxClubsToBid));
    }

    public void Create(IEnumerable<AuctionBid> bids)
    {
        var copy = bids.ToList();
        Bids.Clear();
        copy.ForEach(bid => TryAdd(bid));
    }

    public bool HasBidFrom(short clubId) => Bids.Exists(bid => bid.ClubBidFromId == clubId);

    public bool TryAdd(AuctionBid bid)
    {
        if (HasBidFrom(bid.ClubBidFromId))
            return false;
        Bids.Add(bid);
        return true;
    }

    /// <summary>Lets every other club answer the best bid. Clubs that cannot pay drop out, the user's too.</summary>
    public void NextBid(int currentBest, bool isLastRound)
    {
        foreach (var bid in Bids)
            if (!bid.IsManagedClubBidFrom && !bid.IsCancelled)
                bid.TryRaiseOffer(currentBest, isLastRound);
        foreach (var bid in Bids)
            if (!bid.ClubBidFromData!.CanPay(bid.playerData, bid.Amount))
                bid.Cancel();
    }

    /// <summary>Sorts the bids, the highest first and cancelled ones last.</summary>
    public void OrderByAmountDescending() => Replace(Bids.OrderBy(bid => bid.IsCancelled).ThenByDescending(bid => bid.Amount));

    public void ClearAmountOfCancelledBids() => Bids.ForEach(bid => bid.ClearAmountIfCancelled());

    public void ReopenUserRejectedBids()
    {
        foreach (var bid in Bids)
            if (bid.Processed == eBidStatus.UserRejected)
                bid.Processed = eBidStatus.Unprocessed;
    }

    /// <summary>Adds the user's first bid, or changes the amount of the one that he has made.</summary>
    public void UpdateUsersBid(int amount, AuctionBid? usersBid)
    {
        if (usersBid != null)
            TryAdd(usersBid);
        else if (UsersBid is { } bid)
            bid.Amount = amount;
    }

    public void WithdrawUserBid() => UsersBid?.Cancel();

    private void Replace(IEnumerable<AuctionBid> bids)
    {
        var ordered = bids.ToList();
        Bids.Clear();
        Bids.AddRange(ordered);
    }
}
