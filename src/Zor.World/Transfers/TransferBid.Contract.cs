namespace Zor.World;

/// <remarks>The clubs agree; now the player and his new club talk.</remarks>
public partial class TransferBid
{
    /// <summary>The daily round of the talks.</summary>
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

    /// <summary>The player's answer to the user's terms: of several objections the last.</summary>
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
            RejectContractOffer(terms.RejectionReason, player.GetRequestedNewContractWage(ClubBidFromId, terms.ContractLength, true));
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

    /// <summary>Only a club that can pay gets the signature.</summary>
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

    /// <summary>The offer that the player has chosen among several.</summary>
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

    /// <summary>Puts the move on the calendar.</summary>
    public void WaitForNextWindow(bool sendMessage)
    {
        Date = ClubBidFromData!.Association.NextTransferWindowStartDate;
        if (Date != DateTime.MinValue && !IsManagedClubBidFrom)
            (ContractInfo ??= new()).GenerateContractFromUnmanagedClub(this);
        Market.CreatePendingTransfer(this, sendMessage);
    }

    /// <summary>The renewal that nobody has signed.</summary>
    public void TryWithdrawContract()
    {
        if (Processed is not (eBidStatus.Accepted or eBidStatus.AcceptedFinalised or eBidStatus.PlayerRejectedContract))
            RejectIfTookTooLongToRespond();
    }

    /// <summary>Nobody waits for terms longer than three weeks.</summary>
    public void RejectIfTookTooLongToRespond()
    {
        if (Age <= ContractCompletionDeadline)
            return;
        (ContractInfo ??= new()).Initialise();
        RejectContractOffer(eContractRejectReason.TookTooLong, 0);
    }

    public void PlayerFailedToAgreeContract() => Processed = eBidStatus.PlayerRejectedContract;

    /// <summary>The user has sold a player, who hears what the new club offers.</summary>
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
