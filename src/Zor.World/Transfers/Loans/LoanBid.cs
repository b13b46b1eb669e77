namespace Zor.World;

/// <summary>A club's wish to borrow a player. A fee means that it buys him at the end.</summary>
public sealed partial class LoanBid : TransferBase
{
    private static readonly TimeSpan AnswerDeadline = TimeSpan.FromDays(14);

    public LoanBid() => Type = eType.Loan;

    public eBidStatus Processed { get; set; }

    /// <summary>The user's choice among the dates on which a loan can end.</summary>
    public short Duration { get; set; }

    /// <summary>The terms that the player is offered, once there are any.</summary>
    public ContractInfo? Contract { get; set; }

    public bool IsUnprocessedForPlayerFromCLub(int playerId, int clubIdFrom) =>
        PlayerId == playerId
        && Processed is eBidStatus.Unprocessed or eBidStatus.LoanBidAccepted
        && (clubIdFrom == -1 || ClubBidFromId == clubIdFrom || ClubBidToId == clubIdFrom);

    /// <summary>The daily round. False when the bid has had its time.</summary>
    public bool Process(short managedClubId, bool isLastDay)
    {
        if (Processed == eBidStatus.LoanBidAccepted)
        {
            if (ClubBidFromData!.IsTransferWindowOpen)
                AcceptContractOffer();
            else
                Reject();
            return true;
        }
        if (Processed != eBidStatus.Unprocessed)
            return true;
        if (ClubBidToId == managedClubId)
            return !isLastDay && Game.GetInstance().CurrentDate - Date <= AnswerDeadline;
        if (ClubBidFromId == managedClubId)
            ConsiderBidFromUserClub();
        return true;
    }

    /// <summary>The user lends his player, who goes tomorrow.</summary>
    public void Accept()
    {
        if (!IsManagedClubInvolved())
        {
            Processed = eBidStatus.AcceptedTransferSoon;
            return;
        }
        Processed = eBidStatus.LoanBidAccepted;
        if (!IsManagedClubBidTo)
            return;
        Market.TransferBidManager.RemoveUnprocessedTransferBids(PlayerId);
        MessageManager.LoanBidAcceptedPlayerDeciding(this);
        Messages.DeleteOffersReceivedForPlayer(PlayerId);
    }

    public void Reject()
    {
        if (IsManagedClubInvolved())
            MessageManager.LoanBidRejected(this);
        DeleteReceivedMessage();
        Processed = eBidStatus.LoanBidRejected;
    }

    /// <param name="msgType">1 to tell of the end of the bid, 0 of that of the talks before it; else nothing is said.</param>
    public void Withdraw(int msgType)
    {
        if (msgType == 1 && Processed == eBidStatus.LoanBidAccepted)
            MessageManager.LoanContractWithdrawn(this);
        else if (msgType == 1)
            MessageManager.LoanBidWithdrawn(this);
        else if (msgType == 0)
            MessageManager.LoanContractCancelled(this);
        DeleteReceivedMessage();
    }

    private void DeleteReceivedMessage() => Messages.DeleteLoanBidReceivedForPlayer(PlayerId, ClubBidFromId);
}
