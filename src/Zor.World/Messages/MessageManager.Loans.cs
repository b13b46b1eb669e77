namespace Zor.World;

/// <remarks>Players whom the user lends or borrows.</remarks>
public static partial class MessageManager
{
    public static void LoanBidSent(int playerId, LoanBid bid)
    {
        var about = About(bid, bid.ClubBidToId);
        about.PlayerId = playerId;
        Send(MessageID.Loan_Bid_Sent, about);
    }

    /// <summary>Reports a loan bid, and whether the other club would really use the player.</summary>
    public static void LoanBidRecieved(short clubIdFrom, int playerId, LoanBid loanBid)
    {
        var template = Template(MessageID.Loan_Bid_Recieved);
        template.Lines.Insert(1, loanBid.Prospect.Name);
        MessageFactory.Create(
            template,
            new PlayerMessage
            {
                PlayerId = playerId,
                MessageLoan = loanBid,
                ClubID = clubIdFrom,
                ClubFromID = clubIdFrom,
            }
        );
    }

    public static void LoanBidAccepted(LoanBid bid) =>
        Send(MessageID.Loan_Bid_Accepted, Dated(About(bid, bid.ClubBidFromId, bid.ClubBidToId), bid.Date));

    public static void LoanToBuyBidAccepted(LoanBid bid)
    {
        var about = Dated(About(bid, bid.ClubBidFromId, bid.ClubBidToId), bid.Date);
        (about.ClubFromID, about.ClubToID) = (bid.ClubBidToId, bid.ClubBidFromId);
        Send(bid.IsLoanToBuyBid ? MessageID.Loan_Bid_With_Obligation_To_Buy_Accepted : MessageID.Loan_Bid_Accepted, about);
    }

    public static void LoanBidAcceptedPlayerDeciding(LoanBid bid) =>
        Send(MessageID.Loan_Bid_Accepted_Player_Deciding, About(bid, bid.ClubBidFromId, bid.ClubBidToId));

    public static void LoanBidRejected(LoanBid bid)
    {
        var about = About(bid, bid.ClubBidFromId, bid.ClubBidToId);
        about.Status = bid.Processed;
        Send(
            MessageID.Loan_Bid_Rejected,
            about,
            bid.Processed switch
            {
                eBidStatus.RejectedClubRating => 3,
                eBidStatus.ClubRejectedSellToRivals => 2,
                eBidStatus.PlayerRejectedUpset => 1,
                _ => 0,
            }
        );
    }

    public static void LoanToBuyRejected(LoanBid loanBid) =>
        Send(
            MessageID.Loan_To_Buy_Rejected,
            new PlayerMessage
            {
                PlayerId = loanBid.PlayerId,
                ClubID = loanBid.ClubBidToId,
                ClubFromID = loanBid.ClubBidToId,
            }
        );

    public static void LoanBidWithdrawn(LoanBid bid) => Send(MessageID.Loan_Bid_Withdrawn, About(bid, bid.ClubBidFromId));

    /// <summary>Confirms a loan, with the date on which the player comes back.</summary>
    public static void LoanContractAccepted(LoanBid bid) =>
        Send(MessageID.Loan_Contract_Accepted, Dated(About(bid, bid.ClubBidFromId, bid.ClubBidToId), bid.playerData.LoanReturnDate));

    public static void LoanContractWithdrawn(LoanBid bid) => Send(MessageID.Transfer_Contract_Withdrawn, OfLoan(bid, bid.ClubBidFromId));

    public static void LoanContractCancelled(LoanBid bid) => Send(MessageID.Transfer_Contract_Cancelled, About(bid, bid.ClubBidFromId));

    public static void PlayerRecalledFromLoan(int playerID, LoanReturn transfer) =>
        Send(
            MessageID.Player_Recalled_From_Loan,
            new PlayerMessage
            {
                PlayerId = playerID,
                ClubID = transfer.ClubBidToId,
                ClubID2 = transfer.ClubBidFromId,
                ClubFromID = transfer.ClubBidToId,
                ClubToID = transfer.ClubBidFromId,
            }
        );

    public static void LoanExpiringConfirmPurchase(TransferBase loanBid) =>
        Send(MessageID.Loan_Expiring_Confirm_Purchase, OfLoan(loanBid, loanBid.ClubBidFromId));

    public static void LoanToBuyFailedLackOfFunds(TransferBase loanBid) =>
        Send(MessageID.Transfer_Failed_Lack_Of_Funds, OfLoan(loanBid, loanBid.ClubBidFromId));

    public static void LoanedOutPlayers(List<LoanReturn> loanedOutPlayers) =>
        Send(MessageID.Loaned_Out_Players, loanedOutPlayers.Select(loan => loan.PlayerId));

    private static PlayerMessage About(LoanBid bid, short club, short club2 = -1)
    {
        var about = OfLoan(bid, club);
        (about.ClubID2, about.MessageLoan) = (club2, bid);
        return about;
    }

    private static PlayerMessage OfLoan(TransferBase loan, short club) =>
        new()
        {
            PlayerId = loan.PlayerId,
            ClubID = club,
            ClubFromID = loan.ClubBidFromId,
            ClubToID = loan.ClubBidToId,
        };

    private static PlayerMessage Dated(PlayerMessage about, DateTime date)
    {
        about.MessageDate = date;
        return about;
    }
}
