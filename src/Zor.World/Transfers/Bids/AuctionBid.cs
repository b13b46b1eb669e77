namespace Zor.World;

/// <summary>A club's bid in an auction, with the most that the club will pay.</summary>
public sealed class AuctionBid : TransferBid
{
    // These must stay single-precision numbers: results are cut off to whole numbers, so the last digits matter.
    private const double TransfersLowDesirability = 0.9f;
    private const double TransfersHighDesirability = 1.2f;

    private const int GoodReplacement = 5;
    private const int Useful = 2;

    /// <param name="offer">The amount that the user offers; 0 for other clubs, whose first offer is worked out.</param>
    public AuctionBid(PlayerData playerData, short clubId, int offer)
    {
        Type = eType.Transfer;
        Date = Game.GetInstance().CurrentDate;
        PlayerId = playerData.Id;
        ClubBidFromId = clubId;
        ClubBidToId = playerData.ClubId;
        if (offer != 0)
            Amount = offer;
        else
            CreateMaximumAndInitialOffers();
    }

    /// <summary>Takes over a bid that the club has already made. Its amount stays the same.</summary>
    public AuctionBid(TransferBid bid)
    {
        Copy(bid);
        CreateMaximumAndInitialOffers();
        Processed = eBidStatus.Unprocessed;
        Amount = bid.Amount;
    }

    public int MaximumOffer { get; set; }

    /// <summary>By how many points the player would raise the average rating of the club's best fifteen.</summary>
    public int Desirability { get; set; }

    /// <summary>How much the player likes the club, from 0 to 1.</summary>
    public float AppealToPlayer { get; set; }

    private static RNG Random => Game.GetInstance().Random;

    /// <summary>Lets the club raise its offer above the best one, or drop out. The club with the best offer never drops out.</summary>
    public void TryRaiseOffer(int currentBest, bool isLastRound)
    {
        int before = Amount;
        if (before < currentBest)
        {
            int steps = Random.GetRand(3) + 1;
            int extra = Random.GetRand(TransfersController.RoundedBidStepSize(currentBest));
            Amount = TransfersController.RoundedBidAmount(
                (float)currentBest + TransfersController.RoundedBidSteps(currentBest, steps) + extra
            );
        }
        if (isLastRound && Amount < MaximumOffer && Random.GetRand(4) > 2)
            Amount = TransfersController.RoundedBidAmount(MaximumOffer);
        if (Amount != 0 && Amount <= MaximumOffer && Random.GetRand(15) >= 2)
            return;
        if (before == currentBest)
            Amount = currentBest;
        else
            Cancel();
    }

    /// <summary>Rejects the bid. It can also lower the player's morale.</summary>
    public void RejectAuctionBid(eBidStatus rejectionType)
    {
        RejectTransferBid(rejectionType, 0);
        playerData.RejectTransferOffer(rejectionType);
    }

    /// <summary>Works out the club's limit and its first offer. The user chooses his own.</summary>
    private void CreateMaximumAndInitialOffers()
    {
        if (IsManagedClubBidFrom)
            return;
        int least = (int)(playerData.RequiredTransferBidAmount(true) * 0.85f);
        int spread = (int)(least * 0.3f);
        int draw = Random.GetRand();
        MaximumOffer = least + (spread > 0 ? draw % spread : 0);
        Debug.Assert(MaximumOffer > 0, "A club that bids offers something.");
        DetermineDesirability();
        Amount = TransfersController.RoundedBidAmount(MaximumOffer * 0.75f);
    }

    private void DetermineDesirability()
    {
        Desirability = new TopPlayers(ClubBidFromData!.squad).RatingGrowth(playerData);
        if (TeamPlayerStrengths.IsGoodReplacement(playerData, ClubBidFromId))
            Desirability = GoodReplacement;
        if (Desirability >= GoodReplacement)
            MaximumOffer = (int)(MaximumOffer * TransfersHighDesirability);
        else if (Desirability < Useful)
            MaximumOffer = (int)(MaximumOffer * TransfersLowDesirability);
    }
}
