namespace Zor.World;

/// <remarks>The contract talks after the clubs have agreed.</remarks>
public partial class TransferBid
{
    /// <summary>Continues the talks. Runs every day.</summary>
    public void ProcessAccepted()
    {
        if (IsManagedClubBidTo && Type != eType.NewContract)
            TryAcceptUnmanagedClubContractOffer();
        else if (ContractInfo == null)
            RejectIfTookTooLongToRespond();
        else if (Type == eType.NewContract)
            TryAcceptContractOffer();
        else
            Bids.ProcessContractOffersForPlayer(this);
    }

    /// <summary>The player's answer to the user's terms. If he has several objections, the last one is given.</summary>
    public eContractRejectReason TryAcceptContractOffer()
    {
        var player = playerData;
        var terms = ContractInfo ??= new();
        terms.DemandedWages = player.GetAcceptableNewContractWage(ClubBidFromId, terms.ContractLength);
        bool wantsOut = player.IsAtUserClub && IsManagedClubBidFrom && !player.WillPlayerRenewContract();
        terms.RejectionReason = eContractRejectReason.Accepted;
        Consider(terms.WillAcceptWage(wantsOut));
        Consider(player.WillAcceptSquadStatus(terms.SquadStatus, ClubBidFromId));
        Consider(player.WillAcceptContractLength(terms.ContractLength));
        if (terms.RejectionReason == eContractRejectReason.Accepted)
        {
            ManagedClubContractAccepted();
        }
        else
        {
            terms.NegotiationCount++;
            // His letter names the wage for which he asks in the talks.
            RejectContractOffer(terms.RejectionReason, ContractTalks.WishOf(player, player.GetLeastWageOfUser(terms.ContractLength)));
        }
        return terms.RejectionReason;

        void Consider(eContractRejectReason reason)
        {
            if (reason != eContractRejectReason.Accepted)
                terms.RejectionReason = reason;
        }
    }

    public void RejectContractOffer(eContractRejectReason reason, int demandedWages, short preferredClub = 0)
    {
        Processed = eBidStatus.PlayerRejectedContract;
        (ContractInfo ??= new()).DemandedWages = demandedWages;
        TransferTrackingManager.TransferContractRejected(this, demandedWages, reason, preferredClub);
    }

    /// <summary>Signs the contract if the user's club can pay what it costs.</summary>
    public void ManagedClubContractAccepted()
    {
        if (ManagedClubBalanceSufficient)
        {
            AcceptContractOffer();
            return;
        }
        Processed = eBidStatus.InsufficientFunds;
        TransferTrackingManager.TransferRenewedContractFailedFunds(this);
    }

    public void AcceptContractOffer()
    {
        if (Type == eType.NewContract)
        {
            Debug.Assert(playerData.HasClub, "Player has no club, cant be a ContractInfo renewal");
            playerData.AcceptContractOffer(this);
        }
        else if (!IsUnattachedPlayer && ShouldTransferNextWindow)
        {
            WaitForNextWindow(false);
        }
        else
        {
            CompleteMoveWithUser();
        }
        Processed = eBidStatus.AcceptedFinalised;
    }

    /// <summary>Completes the offer that the player has chosen.</summary>
    public void TryCompleteContractOffer()
    {
        if (IsManagedClubBidFrom)
        {
            if (ManagedClubBalanceSufficient)
            {
                AcceptContractOffer();
                return;
            }
            Processed = eBidStatus.InsufficientFunds;
            TransferTrackingManager.TransferFailedLackOfFunds(this);
            return;
        }
        var terms = ContractInfo ??= new();
        terms.GenerateContractFromUnmanagedClub(this);
        terms.ConsiderWage();
        if (terms.RejectionReason == eContractRejectReason.Accepted)
            AcceptContractOffer();
        else
            RejectContractOffer(terms.RejectionReason, terms.DemandedWages);
    }

    public bool ShouldTransferNextWindow => ClubBidFromData is { IsTransferWindowOpen: false };

    /// <summary>Plans the transfer for the first day of the next window.</summary>
    public void WaitForNextWindow(bool sendMessage)
    {
        Date = ClubBidFromData!.Association.NextTransferWindowStartDate;
        if (Date != DateTime.MinValue && !IsManagedClubBidFrom)
            (ContractInfo ??= new()).GenerateContractFromUnmanagedClub(this);
        Market.CreatePendingTransfer(this, sendMessage);
    }

    /// <summary>Withdraws an offer for a new contract that the player has not signed in time.</summary>
    public void TryWithdrawContract()
    {
        if (Processed is not (eBidStatus.Accepted or eBidStatus.AcceptedFinalised or eBidStatus.PlayerRejectedContract))
            RejectIfTookTooLongToRespond();
    }

    /// <summary>Ends the talks if no terms were offered within three weeks.</summary>
    public void RejectIfTookTooLongToRespond()
    {
        if (Age <= ContractCompletionDeadline)
            return;
        (ContractInfo ??= new()).Initialise();
        RejectContractOffer(eContractRejectReason.TookTooLong, 0);
    }

    public void PlayerFailedToAgreeContract() => Processed = eBidStatus.PlayerRejectedContract;

    /// <summary>The player answers the terms of the club to which the user has sold him.</summary>
    private void TryAcceptUnmanagedClubContractOffer()
    {
        var answer = playerData.ConsiderContractFromUnmanagedClub(ClubBidFromId);
        if (answer == eBidStatus.Accepted)
        {
            AcceptContractOffer();
            return;
        }
        Processed = answer;
        DeleteReceivedMessage();
        TransferTrackingManager.TransferBidAcceptedManagedPlayerRejected(this);
    }

    private void CompleteMoveWithUser()
    {
        var terms = ContractInfo ??= new();
        if (!IsManagedClubBidFrom)
            terms.GenerateContractFromUnmanagedClub(this);
        if (new TransferPlayer(this, terms).CompletePaidDeal(true) && IsManagedClubInvolved())
            TransferTrackingManager.TransferContractAccepted(this);
    }
}
