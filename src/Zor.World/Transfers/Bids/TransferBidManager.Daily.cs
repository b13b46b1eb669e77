namespace Zor.World;

/// <remarks>Handling all bids each day, and removing old ones.</remarks>
public sealed partial class TransferBidManager
{
    private const int MostRounds = 4;
    private const int SmallWage = 1000;

    public void Process(bool isLastDay)
    {
        ProcessTransferBids(isLastDay);
        ProcessContractOffers();
    }

    /// <summary>
    /// Takes each bid one step further, the latest first. Bids that are added meanwhile wait until the next time, and one that fails is
    /// dropped, as it would fail again each day.
    /// </summary>
    public void ProcessTransferBids(bool isLastDay)
    {
        for (int i = TransferBids.Count - 1; i >= 0; i--)
        {
            // A completed transfer can remove several bids at once.
            if (i >= TransferBids.Count)
                continue;
            var bid = TransferBids[i];
            bool isOver = true;
            Game.GetInstance().Do("transfer bid", () => isOver = bid.Process(isLastDay) && bid.Type != eType.NewContract);
            if (isOver)
                RemoveTransferBid(bid);
        }
    }

    public void ProcessContractOffers()
    {
        foreach (var bid in TransferBids.ToArray())
            if (!Game.GetInstance().Do("contract offer", () => ProcessContractOffer(bid)))
                RemoveTransferBid(bid);
    }

    private void ProcessContractOffer(TransferBid bid)
    {
        if (bid.IsContractOffer)
            bid.Type = eType.NewContract;
        if (bid.IsManagedClubBidFrom && !bid.StillStands && bid.Processed is eBidStatus.Accepted or eBidStatus.PlayerRejectedContract)
        {
            RemoveTransferBid(bid);
            return;
        }
        if (bid.IsManagedClubBidTo && bid.Type == eType.NewContract)
            bid.TryWithdrawContract();
        if (bid.Processed == eBidStatus.Accepted)
            bid.ProcessAccepted();
    }

    /// <summary>
    /// Lets the player choose among his offers. He takes the one with the highest wage that is good enough; of equal ones the first.
    /// </summary>
    public void ProcessContractOffersForPlayer(TransferBid bid)
    {
        var player = bid.playerData;
        var offers = TransferBids.FindAll(offer =>
            offer is { Processed: eBidStatus.Accepted, ContractInfo: not null } && offer.PlayerId == bid.PlayerId
        );
        TransferBid? best = null;
        int wanted = 0;
        foreach (var offer in offers)
        {
            var terms = offer.ContractInfo!;
            if (offer.IsManagedClubBidFrom)
            {
                wanted = player.GetLeastWageOfUser(terms.ContractLength);
                if (
                    player.WillAcceptSquadStatus(terms.SquadStatus, offer.ClubBidFromId) != eContractRejectReason.Accepted
                    || terms.Wage < wanted
                )
                    continue;
            }
            if (best == null || terms.Wage > best.ContractInfo!.Wage)
                best = offer;
        }
        foreach (var offer in offers)
        {
            if (offer == best)
                offer.TryCompleteContractOffer();
            else if (!offer.IsManagedClubBidFrom)
                offer.PlayerFailedToAgreeContract();
            else if (best != null)
                offer.RejectContractOffer(eContractRejectReason.OtherOffer, 0);
            else
            {
                LosePatience(bid, offer, wanted);
                wanted = 0;
            }
        }
    }

    /// <summary>Ends the talks if the user has made no offer for a week.</summary>
    public bool TookTooLong(TransferBid bid)
    {
        if (!bid.HasWaitedTooLong)
            return false;
        RejectContactNegotiationsAndBlacklist(eContractRejectReason.TookTooLong, bid, 0);
        return true;
    }

    /// <summary>The player breaks off the talks, and does not talk to the user again for a while.</summary>
    public void RejectContactNegotiationsAndBlacklist(eContractRejectReason reason, TransferBid bid, int managedClubDemandedWages)
    {
        TransferBlackList.Add(bid.PlayerId);
        bid.RejectContractOffer(reason, managedClubDemandedWages);
    }

    public void RejectUnconsideredBidsForPlayer(int playerId) => TransferBids.ForEach(bid => bid.RejectUnconsideredBidsForPlayer(playerId));

    public void DeleteExpiredBids()
    {
        var today = Game.GetInstance().CurrentDate;
        TransferBids.RemoveAll(bid => bid.Date <= today - (bid.IsRenewal ? OldRenewals : OldTransferBids));
    }

    private void LosePatience(TransferBid bid, TransferBid offer, int wanted)
    {
        var terms = bid.ContractInfo!;
        if (TookTooLong(bid) || terms.NegotiationCount < 1)
            return;
        terms.NegotiationCount++;
        if (wanted > SmallWage && wanted * 0.5 > terms.Wage)
            RejectContactNegotiationsAndBlacklist(eContractRejectReason.Insulted, offer, wanted);
        else if (terms.NegotiationCount >= MostRounds)
            RejectContactNegotiationsAndBlacklist(eContractRejectReason.Negotiations, bid, wanted);
    }
}
