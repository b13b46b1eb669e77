namespace Zor.World;

/// <summary>A running loan, which ends on its return date.</summary>
public partial class LoanReturn : TransferBase
{
    public LoanReturn() => Type = eType.LoanReturn;

    /// <summary>A loan between clubs that the user does not manage.</summary>
    public LoanReturn(TransferBase transfer)
    {
        Copy(transfer);
        Type = eType.LoanReturn;
        CalculateLoanReturnDate();
        playerData.Contract.EnsureNotExpireBeforeYears(ReturnDate);
    }

    /// <summary>The day on which the player returns; the minimum date before it is set.</summary>
    public DateTime ReturnDate { get; set; }

    /// <summary>Whether the day of its end has come.</summary>
    public bool IsDue => Date <= Game.GetInstance().CurrentDate;

    /// <summary>Whether this loan of the player is still running.</summary>
    public bool IsLoanForPlayer(int playerId) => PlayerId == playerId && ReturnDate > Game.GetInstance().CurrentDate;

    /// <summary>
    /// Begins a loan from a bid. The date of the bid is the end that the user has chosen; if it is not in the future, the end is worked
    /// out.
    /// </summary>
    public void UserToNonClubLoanCreate(LoanBid bid)
    {
        Copy(bid);
        Type = eType.LoanReturn;
        ReturnDate = bid.Date;
        if (ReturnDate <= Game.GetInstance().CurrentDate)
            CalculateLoanReturnDate();
        playerData.Contract.EnsureNotExpireBeforeYears(ReturnDate);
    }

    public void CalculateLoanReturnDate() => ReturnDate = Date = EndOfLoanAt(ClubBidFromData!);

    /// <summary>The end of a loan that begins today: with a season of the borrower's, always in a later calendar year.</summary>
    public static DateTime EndOfLoanAt(Club borrower)
    {
        var today = Game.GetInstance().CurrentDate;
        var end = borrower.League.GetEndOfLoans(today.Year);
        if (end < today)
            end = borrower.League.GetEndOfLoans(today.Year + 1);
        return end.Year == today.Year ? end.AddYears(1) : end;
    }

    /// <summary>Ends the loan or puts its end off, once it is due.</summary>
    public void Process()
    {
        if (!TryPutOff())
            End();
    }

    /// <summary>
    /// Puts off the end of a loan that is due while the borrower's season has only some weeks left, such as those before a final. The player
    /// goes home on the day after the last match.
    /// </summary>
    private bool TryPutOff()
    {
        var today = Game.GetInstance().CurrentDate;
        if (ClubBidFromData!.LastMatchOfSeason is not { } last || last.Date < today || last.Date > today.AddMonths(1))
            return false;
        ReturnDate = Date = last.Date.Date.AddDays(1);
        return true;
    }

    /// <summary>The player returns to his club, or the borrower buys him for the agreed price.</summary>
    private void End()
    {
        var player = playerData;
        ClubBidFromData!.PlayerLeaveFromLoan(player);
        player.ReturnFromLoan(ClubBidToId);
        player.TransferedToClub();
        ClubBidToData!.PlayerReturnFromLoan(player);
        if (!IsManagedClubBidFrom || !IsLoanToBuyBid)
            return;
        Market.CreateLoanToBuyTransfer(this);
        if (player.IsAtUserClub)
            MessageManager.LoanExpiringConfirmPurchase(this);
        else
            MessageManager.LoanToBuyFailedLackOfFunds(this);
    }

    /// <summary>Ends the loan early because the user wants his player back.</summary>
    public void RecallPlayerFromLoan()
    {
        EndPrematurely();
        MessageManager.PlayerRecalledFromLoan(PlayerId, this);
        LoanCompleted();
    }

    public void EndPrematurely()
    {
        PayTerminationFee();
        Amount = 0;
        Date = Game.GetInstance().CurrentDate;
        End();
    }

    /// <summary>Forgets what was agreed, also the loan bid, since no club can bid for the player while there is one.</summary>
    public void LoanCompleted()
    {
        Market.PendingTransferList.RemovePendingTransfer(playerData);
        Market.LoanManager.loanBids.RemoveAll(bid => bid.PlayerId == PlayerId);
    }

    /// <summary>Takes the fee for ending a loan early from the user's club. Other clubs never do so.</summary>
    private void PayTerminationFee()
    {
        if (IsManagedClubInvolved())
            Game.CurrentUserClub!.PayPlayerTransferFee(playerData.LoanTerminationCost, 0);
    }
}
