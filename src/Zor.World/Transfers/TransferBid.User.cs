namespace Zor.World;

/// <remarks>What the user does with bids, and what he hears of others'.</remarks>
public partial class TransferBid
{
    private const int TermsFail = 70;
    private const int HappyWhereHeIs = 85;

    /// <summary>The user takes his bid back.</summary>
    /// <param name="msgType">1 to tell of the end of the bid, 0 of that of the talks before it; else nothing is said.</param>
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

    /// <summary>The hammer has fallen; the player still has a word to say.</summary>
    public void WonAuction()
    {
        if (IsManagedClubBidFrom)
        {
            // Nothing that was tried before may stand in the way of what has been won.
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

    /// <summary>The user hears of bids for stars and for players on his shortlist.</summary>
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
