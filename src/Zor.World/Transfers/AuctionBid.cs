namespace Zor.World;

/// <summary>A club's bid in an auction: it also knows how far the club will go.</summary>
public sealed class AuctionBid : TransferBid
{
    // Single figures widened: the products are truncated, so the last digits count.
    private const double TransfersLowDesirability = 0.9f;
    private const double TransfersHighDesirability = 1.2f;

    private const int GoodReplacement = 5;
    private const int Useful = 2;

    /// <param name="offer">0 lets a club find its own; the user names his.</param>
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

    /// <summary>An offer that has been made stands.</summary>
    public AuctionBid(TransferBid bid)
    {
        Copy(bid);
        CreateMaximumAndInitialOffers();
        Processed = eBidStatus.Unprocessed;
        Amount = bid.Amount;
    }

    public int MaximumOffer { get; set; }

    /// <summary>How many points the player would add to the club's best fifteen.</summary>
    public int Desirability { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float AppealToPlayer { get; set; }

    private static RNG Random => Game.GetInstance().Random;

    /// <summary>The club goes higher, or it is out. The leader only ever stays where he is.</summary>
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

    /// <summary>The club hears no, and the player too.</summary>
    public void RejectAuctionBid(eBidStatus rejectionType)
    {
        RejectTransferBid(rejectionType, 0);
        playerData.RejectTransferOffer(rejectionType);
    }

    /// <summary>The user knows himself how much he wants to pay.</summary>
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
