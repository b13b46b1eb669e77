namespace Zor.World;

/// <remarks>Bids that are taken back or void.</remarks>
public sealed partial class TransferBidManager
{
    /// <summary>The user takes his bid back.</summary>
    /// <param name="msgType">As <see cref="TransferBid.Withdraw"/> has it.</param>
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
        if (GetTransferBid(clubId, playerId) is { } bid)
            RemoveTransferBid(bid);
    }

    /// <summary>The offer that his club made him to make him stay.</summary>
    public void ForgetNewContract(int playerId) => TransferBids.RemoveAll(bid => bid.PlayerId == playerId && !bid.IsFromAnotherClub);

    public void RemoveBidsForPlayer(int playerDataId, bool exceptManagedClubBid)
    {
        foreach (var bid in UnprocessedBidForPlayer(playerDataId))
            if (!exceptManagedClubBid || !bid.IsManagedClubBidFrom)
                RemoveBidFromClub(bid.ClubBidFromId, playerDataId);
    }

    /// <summary>All of them, whatever became of them. Also takes the player off the loan list.</summary>
    public void RemoveUnprocessedTransferBids(int playerID)
    {
        TransferBids.RemoveAll(bid => bid.PlayerId == playerID);
        Market.LoanManager.RemovePlayerFromLoanList(playerID);
    }

    /// <summary>The user's bid goes without a word, the others hear why.</summary>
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

    /// <summary>Only the bid of one club.</summary>
    public void RejectAllBidsForPlayer(short clubToID, int playerID, eType type)
    {
        if (type == eType.Loan)
            Market.LoanManager.RejectLoanBidForPlayerFromClub(clubToID, playerID);
        else
            GetTransferBid(clubToID, playerID)?.RejectTransferBid(eBidStatus.ClubRejectedNoReasonGiven, 0);
    }
}
