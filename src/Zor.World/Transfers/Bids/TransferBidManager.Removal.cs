namespace Zor.World;

/// <remarks>Withdrawing and removing bids.</remarks>
public sealed partial class TransferBidManager
{
    /// <summary>Withdraws the user's bid.</summary>
    /// <param name="msgType">See <see cref="TransferBid.Withdraw"/>.</param>
    public void WithdrawTransferBid(int playerID, int msgType)
    {
        if (UnprocessedBid(playerID, Game.GetCurrentUserClubID()) is not { } bid)
            return;
        bid.Withdraw(msgType);
        RemoveTransferBid(bid);
        Helpers.ShowToast(Translation.GetText("offer-withdrawn"));
    }

    public void RemoveTransferBid(int idx) => TransferBids.RemoveAt(idx);

    public void RemoveTransferBid(TransferBid bid) => TransferBids.Remove(bid);

    public void RemoveBidFromClub(short clubId, int playerId)
    {
        if (TransferBids.Find(bid => bid.IsBidFromClubForPlayer(clubId, playerId) && !bid.IsRenewal) is { } bid)
            RemoveTransferBid(bid);
    }

    /// <summary>Removes a new contract that the player's own club has offered him.</summary>
    public void ForgetNewContract(int playerId) => TransferBids.RemoveAll(bid => bid.PlayerId == playerId && !bid.IsFromAnotherClub);

    public void RemoveBidsForPlayer(int playerDataId, bool exceptManagedClubBid)
    {
        foreach (var bid in UnprocessedBidForPlayer(playerDataId))
            if (!exceptManagedClubBid || !bid.IsManagedClubBidFrom)
                RemoveBidFromClub(bid.ClubBidFromId, playerDataId);
    }

    /// <summary>
    /// Removes all bids for a player, answered ones too, and takes him off the loan list. What he has signed with his own club still counts.
    /// </summary>
    public void RemoveUnprocessedTransferBids(int playerID)
    {
        TransferBids.RemoveAll(bid => bid.PlayerId == playerID && !bid.IsRenewal);
        Market.LoanManager.RemovePlayerFromLoanList(playerID);
    }

    /// <summary>Removes the user's bid without a message, and rejects those of other clubs.</summary>
    public void RemoveAllBidsForPlayer(int playerId)
    {
        RemoveBidFromClub(Game.GetCurrentUserClubID(), playerId);
        RejectAllBidsForPlayer(playerId, eBidStatus.ClubRejectedHadBetterOffer);
    }

    public void RejectAllBidsForPlayer(int playerId, eBidStatus reason)
    {
        foreach (var bid in UnprocessedBidForPlayer(playerId))
            bid.RejectTransferBid(reason, 0);
    }

    /// <summary>Rejects the bid of one club.</summary>
    public void RejectAllBidsForPlayer(short clubToID, int playerID, eType type)
    {
        if (type == eType.Loan)
            Market.LoanManager.RejectLoanBidForPlayerFromClub(clubToID, playerID);
        else
            GetTransferBid(clubToID, playerID)?.RejectTransferBid(eBidStatus.ClubRejectedNoReasonGiven, 0);
    }
}
