namespace Zor.World;

/// <remarks>Yes and no to the fee.</remarks>
public partial class TransferBid
{
    public void ClubAcceptBid()
    {
        Processed = IsManagedClubInvolved() ? eBidStatus.Accepted : eBidStatus.AcceptedTransferSoon;
        if (IsManagedClubBidTo)
            RemoveUnsuccessfulBids();
        if (!IsManagedClubBidFrom)
            return;
        TransferTrackingManager.TransferBidAccepted(this);
        TransferTrackingManager.TransferContractNegotiations(PlayerId, this);
    }

    /// <param name="requiredBid">The price that would have done; 0 when none would.</param>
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
                // Several clubs give up at once, of some of which the user has never heard.
                if (
                    Messages.DeleteTransferBidReceivedForPlayerFromClub(PlayerId, ClubBidFromId)
                    && Age.Days >= 2
                    && !Messages.HasToldToday(PlayerId, MessageID.Transfer_Bid_Withdrawn)
                )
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

    /// <summary>What the user is told to pay: a little more than the club would take, always the same in one career.</summary>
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

    /// <summary>Another bid was better.</summary>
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

    /// <summary>Nobody refuses twice what a player is worth.</summary>
    private bool ChairmanConsiderOverRulingHighBidRejection()
    {
        if (Amount < 2L * playerData.Value || !CanRevoke)
            return false;
        ClubAcceptBid();
        return true;
    }

    /// <summary>The user has sold him, so this is the only bid that is left.</summary>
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
