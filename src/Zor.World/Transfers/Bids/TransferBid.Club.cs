namespace Zor.World;

/// <remarks>The selling club's answers, day by day.</remarks>
public partial class TransferBid
{
    private const float HighestCounter = 1.1f;
    private const float UnacceptablePrice = 1.2f;
    private const int RivalBids = 2;
    private const int DaysOfRivalry = 14;

    /// <summary>Takes the bid one step further; true when it can be removed.</summary>
    public bool Process(bool isLastDay)
    {
        switch (Processed)
        {
            case eBidStatus.Unprocessed:
                ClubConsider(isLastDay);
                break;
            case eBidStatus.AcceptedTransferSoon:
                Processed = eBidStatus.AcceptedTransferNow;
                break;
            case eBidStatus.AcceptedTransferNow:
                if (CanBeCompleted())
                    CompleteTransfer(false);
                return true;
            case eBidStatus.ClubRejectedBidTooLow:
                RejectedTooLow();
                break;
            case eBidStatus.UnmanagedConsidering:
                UnmanagedConsidering(isLastDay);
                break;
        }
        return false;
    }

    public void ClubConsider(bool isLastDay)
    {
        if (IsManagedClubBidTo)
        {
            CheckIfBidExpired(isLastDay);
            return;
        }
        if (!IsManagedClubBidFrom)
        {
            Processed = eBidStatus.UnmanagedConsidering;
            return;
        }
        if (TryReject(0))
            return;
        if (playerData.IsPlayerAvailable(ClubBidToId))
            ProcessBidForTransferListed();
        else
            ConsiderBidForNonListedPlayer();
    }

    /// <summary>Sets the bid's status if the club objects to it; false when it does not.</summary>
    /// <param name="requiredBidAmount">The price that the bid must reach; 0 for the club's price of today.</param>
    public bool TryReject(int requiredBidAmount)
    {
        var reason = FindObjection(requiredBidAmount);
        Processed = reason ?? Processed;
        return reason != null;
    }

    /// <summary>The club's reason to reject the bid; null when it would accept it.</summary>
    /// <inheritdoc cref="TryReject"/>
    public eBidStatus? FindObjection(int requiredBidAmount)
    {
        var player = playerData;
        var seller = ClubBidToData!;
        return IsManagedClubBidFrom && Market.PlayerOnBlackList(PlayerId) ? eBidStatus.PlayerRejectedUpset
            : player.IsTooOldToSell ? eBidStatus.PlayerRejectedRetiringSoon
            : ClubBidFromData!.AreBitterRivals(ClubBidToId) ? eBidStatus.ClubRejectedSellToRivals
            : !seller.squad.CheckCanSparePlayerFromPosition((PlayerPosition)player.PositionMask, seller.Reputation)
                ? eBidStatus.PlayerRejectedNoReplacement
            : Amount < (requiredBidAmount == 0 ? player.RequiredTransferBidAmount(false) : requiredBidAmount)
                ? eBidStatus.ClubRejectedBidTooLow
            : null;
    }

    private void ProcessBidForTransferListed()
    {
        int required = playerData.RequiredTransferBidAmount(true);
        if (Amount < required)
            RejectTransferBid(eBidStatus.ClubRejectedBidTooLow, required);
        else if (playerData.IsWillingToTransferToClub(ClubBidFromId))
            ClubAcceptBid();
        else
            RejectTransferBid(eBidStatus.RejectedClubRating, 0);
    }

    private void ConsiderBidForNonListedPlayer()
    {
        if (TryReject(0) || !playerData.IsWillingToTransferToClub(ClubBidFromId))
            return;
        Processed = eBidStatus.UnmanagedConsidering;
        if (AreOtherClubsInterestedInPlayer())
            TryMakeRivalBid();
        else
            RejectTransferBid(eBidStatus.RejectedClubRating, 0);
    }

    /// <summary>Whether other clubs want the player too. For great players and great talents there are always some.</summary>
    private bool AreOtherClubsInterestedInPlayer() =>
        playerData.CacheRating > PlayerRatingTriggerCompetingBids
        || !playerData.InDecline && playerData.SupposedPotential > PlayerPotentialTriggerCompetingBids
        || Random.GetRand(5) == 0;

    /// <summary>Lets a better club bid for the player too, if one is interested.</summary>
    private void TryMakeRivalBid()
    {
        if (Bids.UnprocessedBidCountForPlayer(PlayerId) > RivalBids)
            return;
        var player = playerData;
        var interested = new InterestedUnmanagedClubsForPlayer();
        interested.Process(player, 0, true, null);
        var rival = interested.ClubsInterested.Find(club =>
            !Bids.ClubsHaveHadRivalBids(Game.GetCurrentUserClubID(), club.ID, DaysOfRivalry)
            && player.IsOnTransferList
            && club.CompareWithClub(ClubBidToData!) > 0
        );
        if (rival != null)
            Bids.PlaceTransferBid(rival.ID, player, player.RequiredTransferBidAmount(true));
    }

    /// <summary>Lets the club choose among all bids for the player, once each of them is at least a day old.</summary>
    private void UnmanagedConsidering(bool isLastDay)
    {
        var player = playerData;
        Debug.Assert(player.HasClub, "Cant transfer list a free agent");
        List<TransferBid> candidates = [this];
        foreach (var bid in Bids.TransferBids)
        {
            if (bid == this || bid.PlayerId != PlayerId)
                continue;
            switch (bid.Processed)
            {
                case eBidStatus.Unprocessed when !isLastDay:
                case eBidStatus.UnmanagedConsidering when !isLastDay && bid.Age < TimeSpan.FromDays(1):
                    return;
                case eBidStatus.Unprocessed or eBidStatus.UnmanagedConsidering:
                    candidates.Add(bid);
                    break;
                case eBidStatus.Accepted:
                    Bids.RejectUnconsideredBidsForPlayer(PlayerId);
                    return;
            }
        }
        if (player.IsOnTransferList)
        {
            Market.LoanManager.RejectAllLoanBidsForPlayer(PlayerId);
        }
        else if ((player.IsOnLoanList || player.IsOnLoan) && Market.LoanManager.getUnprocessedLoanBidCountForPlayer(PlayerId) >= 1)
        {
            foreach (var bid in candidates)
                bid.RejectTransferBid(eBidStatus.ClubRejectedNoReasonGiven, 0);
            return;
        }
        if (candidates.Count > 1)
            AcceptBest(candidates);
        else if (IsManagedClubBidFrom || Random.GetRand(3) != 0)
            ClubAcceptBid();
        else
            RejectTransferBid(eBidStatus.ClubRejectedImportantPlayer, 0);
    }

    /// <summary>Accepts the highest bid, of equal ones the latest, and rejects the others.</summary>
    private static void AcceptBest(List<TransferBid> candidates)
    {
        var best = candidates.Aggregate((one, other) => other.Amount >= one.Amount ? other : one);
        best.ClubAcceptBid();
        foreach (var bid in candidates)
            if (bid != best)
                bid.RejectTransferBid(eBidStatus.ClubRejectedHadBetterOffer, 0);
    }

    /// <summary>Lets the bid expire if the user has not answered in time.</summary>
    private void CheckIfBidExpired(bool isLastDay)
    {
        if (isLastDay || Age >= TransferBidManager.BidResponseDeadline)
            RejectTransferBid(eBidStatus.ClubRejectedDeadlinePassed, 0);
    }

    /// <summary>The bidding club answers the price that the user has asked for: it raises its bid or gives up.</summary>
    private void RejectedTooLow()
    {
        if (!IsManagedClubBidTo)
            return;
        NegotiationCount++;
        int mood = Random.GetRand(0, 3);
        if (mood == 0 || NegotiationCount >= 2 || SuggestedAmount <= 0)
        {
            RejectTransferBid(eBidStatus.ClubRejectedNoMoreNegotiations, 0);
            return;
        }
        float ratio = (float)SuggestedAmount / Amount;
        if (mood == 1 && ratio <= HighestCounter)
            Bids.RaiseBid(this, SuggestedAmount);
        else if (ratio > UnacceptablePrice)
            RejectTransferBid(eBidStatus.ClubRejectedNegotiationUnacceptable, 0);
        else
            Bids.RaiseBid(
                this,
                Math.Min(SuggestedAmount, MonetaryHelpers.RoundMonetaryValue(Amount * Random.GetRand(1.0, Math.Min(HighestCounter, ratio))))
            );
    }

    private bool CanBeCompleted()
    {
        if (ClubBidFromData is { IsTransferWindowOpen: false })
            return SendBidCancelled(eBidStatus.ClubRejectedDeadlinePassed);
        return !playerData.IsDaysInjuredGreaterThan(InjuryMaximumLength) || SendBidCancelled(eBidStatus.NegotiationsBrokeDownInjury);
    }

    /// <summary>Cancels the bid and informs the user if he is interested. It always returns false, which the caller passes on.</summary>
    private bool SendBidCancelled(eBidStatus reason)
    {
        Processed = reason;
        if (playerData.IsOnShortList)
            TransferTrackingManager.TransferShortlistBidCancelled(this);
        if (IsNews(playerData.CacheRating))
            TransferTrackingManager.UnmanagedTransferCancelled(this);
        return false;
    }

    /// <summary>Completes a transfer between two clubs that the user does not manage.</summary>
    private void CompleteTransfer(bool undisclosedCandidate)
    {
        Processed = eBidStatus.AcceptedFinalised;
        if (playerData.IsOnShortList)
            TransferTrackingManager.TransferShortlistBidCompleted(this);
        if (IsNews(playerData.CacheRating))
            TransferTrackingManager.UnmanagedTransferCompleted(this);
        var deal = new TransferPlayer(this, playerData.GenerateNewContractForUnmanagedClub(ClubBidFromData!));
        if (undisclosedCandidate)
            deal.CompletePossibleUndisclosedDeal(true);
        else
            deal.CompleteDeal(true);
    }

    /// <summary>Whether the player is so good that the user hears of his transfers.</summary>
    private static bool IsNews(byte rating) => rating >= TransferBidManager.UnmanagedBidRatingThreshold;
}
