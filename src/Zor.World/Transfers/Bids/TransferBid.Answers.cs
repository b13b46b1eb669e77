namespace Zor.World;

/// <remarks>Accepting and rejecting the fee.</remarks>
public partial class TransferBid
{
    public void ClubAcceptBid()
    {
        Processed = IsManagedClubInvolved() ? eBidStatus.Accepted : eBidStatus.AcceptedTransferSoon;
        if (IsManagedClubBidTo)
        {
            RemoveUnsuccessfulBids();
            // If he had asked for a new contract, that is settled.
            Game.GetInstance().eventSystemController.CleanUpEventsForInvalidPlayers();
        }
        if (!IsManagedClubBidFrom)
            return;
        TransferTrackingManager.TransferBidAccepted(this);
        TransferTrackingManager.TransferContractNegotiations(PlayerId, this);
    }

    /// <param name="requiredBid">The price that the club would have accepted; 0 when it would accept none.</param>
    public void RejectTransferBid(eBidStatus reason, float requiredBid)
    {
        Processed = reason;
        if (!IsManagedClubInvolved())
        {
            playerData.SendRejectTransferBidMessage(this);
            return;
        }
        switch (reason)
        {
            case eBidStatus.ClubRejectedDeadlinePassed:
                // The user only hears of it if he knew of the bid for two days.
                if (Messages.DeleteTransferBidReceivedForPlayerFromClub(PlayerId, ClubBidFromId) && Age.Days >= 2)
                    TransferTrackingManager.TransferBidWithdrawn(this, reason);
                return;
            case eBidStatus.ClubRejectedSellToRivals:
                TransferTrackingManager.TransferBidRejected(this);
                return;
            case eBidStatus.ClubRejectedNoMoreNegotiations or eBidStatus.ClubRejectedNegotiationUnacceptable:
                return;
        }
        if (IsManagedClubBidTo)
        {
            DeleteReceivedMessage();
            SuggestedAmount = (int)requiredBid;
            return;
        }
        if (ChairmanConsiderOverRulingHighBidRejection())
            return;
        Market.RefusedBidHistoryList.Add(PlayerId, Amount);
        TellUserOfRejection(reason, requiredBid);
    }

    /// <summary>
    /// The price that the user is told. It is a little more than the club would accept, by a factor that is the same throughout a career.
    /// </summary>
    public static float GenerateRequiredBid(float currentBid)
    {
        Random.SetSeed(Game.GetInstance().Seed);
        float wish = (float)Random.GetRand(1.05, 1.2) * currentBid;
        int step =
            wish > 1_000_000 ? 100_000
            : wish > 100_000 ? 10_000
            : 1000;
        return Math.Max(MonetaryHelpers.toNearestUp(wish, step), 1000);
    }

    /// <summary>Rejects the bid if it is for this player and has not been answered, because another one was better.</summary>
    public void RejectUnconsideredBidsForPlayer(int playerId)
    {
        if (PlayerId == playerId && Processed is eBidStatus.Unprocessed or eBidStatus.UnmanagedConsidering)
            RejectTransferBid(eBidStatus.ClubRejectedHadBetterOffer, 0);
    }

    private void TellUserOfRejection(eBidStatus reason, float requiredBid)
    {
        if (
            reason
            is eBidStatus.RejectedHappyAtClub
                or eBidStatus.RejectedClubRating
                or eBidStatus.RejectedMoveCountry
                or eBidStatus.PlayerRejectedClubRecentResults
                or eBidStatus.PlayerRejectedUpset
                or eBidStatus.PlayerRejectedRetiringSoon
        )
        {
            TransferTrackingManager.TransferBidAcceptedPlayerRejected(this);
            return;
        }
        if (reason == eBidStatus.ClubRejectedImportantPlayer || requiredBid == 0)
        {
            TransferTrackingManager.TransferBidRejected(this);
            return;
        }
        float wish = GenerateRequiredBid(requiredBid);
        if (wish - NegotiationPercentage * wish >= Amount)
            TransferTrackingManager.TransferBidRejected(this);
        else
            SuggestedAmount = 0;
    }

    /// <summary>
    /// The club's chairman accepts a bid of at least twice the player's value after all, unless the player himself has refused.
    /// </summary>
    private bool ChairmanConsiderOverRulingHighBidRejection()
    {
        if (Amount < 2L * playerData.Value || !CanRevoke)
            return false;
        ClubAcceptBid();
        return true;
    }

    /// <summary>Removes all other bids for the player, after the user has accepted this one.</summary>
    private void RemoveUnsuccessfulBids()
    {
        Messages.DeleteOffersReceivedForPlayer(PlayerId);
        Bids.RemoveUnprocessedTransferBids(PlayerId);
        Market.LoanManager.ForgetOpenBidsForPlayer(PlayerId);
        Bids.AddBids([this]);
    }

    private void DeleteReceivedMessage()
    {
        if (Type == eType.Loan)
            Messages.DeleteLoanBidReceivedForPlayer(PlayerId, ClubBidFromId);
        else
            Messages.DeleteTransferBidReceivedForPlayerFromClub(PlayerId, ClubBidFromId);
    }
}
