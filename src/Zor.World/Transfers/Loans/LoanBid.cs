namespace Zor.World;

/// <summary>A club's bid to borrow a player. If it has a fee, the club buys him at the end of the loan.</summary>
public sealed partial class LoanBid : TransferBase
{
    private static readonly TimeSpan AnswerDeadline = TimeSpan.FromDays(14);

    public LoanBid() => Type = eType.Loan;

    public eBidStatus Processed { get; set; }

    /// <summary>Which of the possible end dates the user has chosen.</summary>
    public short Duration { get; set; }

    /// <summary>The contract terms that the player is offered; null before that.</summary>
    public ContractInfo? Contract { get; set; }

    /// <summary>Says whether the player would be in the borrower's best eleven.</summary>
    public TextKey Prospect =>
        Team.WouldStart(Game.playerData(PlayerId), ClubBidFromData!) ? "msg-loan-bid-recieved-plays" : "loan-bid-waits";

    public bool IsUnprocessedForPlayerFromCLub(int playerId, int clubIdFrom) =>
        PlayerId == playerId
        && Processed is eBidStatus.Unprocessed or eBidStatus.LoanBidAccepted
        && (clubIdFrom == -1 || ClubBidFromId == clubIdFrom || ClubBidToId == clubIdFrom);

    /// <summary>Whether the bid lapses this morning unless the user answers it before. On the day of the deadline it still stands.</summary>
    public bool IsLastDayToAnswer =>
        IsManagedClubBidTo && Processed == eBidStatus.Unprocessed && EndsThisMorning(Date + AnswerDeadline + TimeSpan.FromTicks(1));

    /// <summary>Takes the bid one step further; false when it has expired. Runs every day.</summary>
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

    /// <summary>Accepts the bid. If the user lends out a player, he leaves the next day.</summary>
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

    /// <param name="msgType">1 for a message about the bid, 0 for one about the contract talks, any other number for none.</param>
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
