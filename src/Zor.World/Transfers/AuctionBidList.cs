namespace Zor.World;

/// <summary>The bids of an auction, one for each club.</summary>
public sealed class AuctionBidList
{
    /// <summary>How many clubs open an auction.</summary>
    public const int MaxClubsToBid = 4;

    public List<AuctionBid> Bids { get; } = [];

    public bool AreAllBidsWithdrawn => Bids.TrueForAll(bid => bid.IsCancelled);

    public bool OnlyBidLeft => Bids.Count(bid => !bid.IsCancelled) == 1;

    /// <summary>Of equal ones the first.</summary>
    public AuctionBid? HighestBid => Bids.Where(bid => !bid.IsCancelled && bid.Amount > 0).MaxBy(bid => bid.Amount);

    private AuctionBid? UsersBid => Bids.Find(bid => bid.IsManagedClubBidFrom);

    /// <summary>Opens with the clubs that want the player most, of those that can pay.</summary>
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

    /// <summary>Every club answers the best bid in its turn. Who can't pay is out, the user too.</summary>
    public void NextBid(int currentBest, bool isLastRound)
    {
        foreach (var bid in Bids)
            if (!bid.IsManagedClubBidFrom && !bid.IsCancelled)
                bid.TryRaiseOffer(currentBest, isLastRound);
        foreach (var bid in Bids)
            if (!bid.ClubBidFromData!.CanPay(bid.playerData, bid.Amount))
                bid.Cancel();
    }

    /// <summary>Who is out stands at the end.</summary>
    public void OrderByAmountDescending() => Replace(Bids.OrderBy(bid => bid.IsCancelled).ThenByDescending(bid => bid.Amount));

    public void ClearAmountOfCancelledBids() => Bids.ForEach(bid => bid.ClearAmountIfCancelled());

    public void ReopenUserRejectedBids()
    {
        foreach (var bid in Bids)
            if (bid.Processed == eBidStatus.UserRejected)
                bid.Processed = eBidStatus.Unprocessed;
    }

    /// <summary>A first bid of the user joins the others; a later one only changes its sum.</summary>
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
