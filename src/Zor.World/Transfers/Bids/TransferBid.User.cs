namespace Zor.World;

/// <remarks>What the user does with bids, and which bids he hears of.</remarks>
public partial class TransferBid
{
    private const int TermsFail = 70;
    private const int HappyWhereHeIs = 85;

    /// <summary>Withdraws the user's bid and informs him.</summary>
    /// <param name="msgType">1 for a message about the bid, 0 for one about the contract talks, any other number for none.</param>
    public void Withdraw(int msgType)
    {
        Messages.DeleteMessagesForWithdrawnBid(PlayerId);
        if (msgType == 1)
            SendWithdrawMessage();
        else if (msgType == 0 && Processed is eBidStatus.Unprocessed or eBidStatus.UnmanagedConsidering)
            TransferTrackingManager.TransferContractCancelled(this);
    }

    public void Cancel() => Processed = eBidStatus.BidCancelled;

    public void ClearAmountIfCancelled()
    {
        if (IsCancelled)
            Amount = 0;
    }

    /// <summary>Continues after this bid has won an auction. The player still has to agree.</summary>
    public void WonAuction()
    {
        if (IsManagedClubBidFrom)
        {
            // An earlier bid of the user must not get in the way of the one that has won.
            Bids.RemoveBidFromClub(ClubBidFromId, PlayerId);
            Bids.AddBids([this]);
            Processed = eBidStatus.Accepted;
        }
        else if (HasClubOfferBeenAccepted)
        {
            if (IsManagedClubBidTo)
                AcceptContractOffer();
            else if (Game.RandomRange(1, 100) > ChancePlayerWontAgreeTerms)
                AddNonManagedClubSuccessfulBid();
            else
                PlayerRefusesAuctionWinner();
        }
    }

    /// <summary>Informs the user of a bid for a star or a player on his shortlist.</summary>
    public void ConsiderInformingUserIfRelevant()
    {
        if (playerData.IsOnShortList)
            TransferTrackingManager.TransferShortlistBidRecieved(this);
        if (IsNews(playerData.RatingQuick))
            TransferTrackingManager.UnmanagedTransferBidPlaced(this);
    }

    private void SendWithdrawMessage()
    {
        if (Type == eType.NewContract)
            TransferTrackingManager.TransferRenewedContractWithdrawn(this);
        else if (Processed is eBidStatus.PlayerRejectedContract or eBidStatus.Accepted)
            TransferTrackingManager.TransferContractWithdrawn(this);
        else
            TransferTrackingManager.TransferBidWithdrawn(this, IsManagedClubBidFrom);
    }

    private void AddNonManagedClubSuccessfulBid()
    {
        Bids.AddBid(this);
        if (ShouldTransferNextWindow)
            WaitForNextWindow(true);
        else
            CompleteTransfer(true);
    }

    private void PlayerRefusesAuctionWinner()
    {
        Processed = Game.RandomRange(1, 100) switch
        {
            < TermsFail => eBidStatus.PlayerRejectedContract,
            < HappyWhereHeIs => eBidStatus.RejectedHappyAtClub,
            _ => eBidStatus.PlayerRejectedLoyalToClub,
        };
        TransferTrackingManager.TransferBidAcceptedPlayerRejected(this);
    }
}
