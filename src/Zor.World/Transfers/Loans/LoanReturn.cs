namespace Zor.World;

/// <summary>A running loan: from the parent club to the borrower, until the return date.</summary>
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

    /// <summary>The minimum date while no date is set.</summary>
    public DateTime ReturnDate { get; set; }

    /// <summary>Whether this loan keeps a player away today.</summary>
    public bool IsLoanForPlayer(int playerId) => PlayerId == playerId && ReturnDate > Game.GetInstance().CurrentDate;

    /// <summary>The end that the user has chosen stands; a club's bid bears the day on which it was made.</summary>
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

    /// <summary>Until when a club keeps whom it borrows today: the first Saturday of the month in which its season ends, always in the next calendar year.</summary>
    public static DateTime EndOfLoanAt(Club borrower)
    {
        var today = Game.GetInstance().CurrentDate;
        int month = borrower.League.SeasonOneEnd;
        var end = FirstSaturday(today.Year);
        if (end < today)
            end = FirstSaturday(today.Year + 1);
        return end.Year == today.Year ? end.AddYears(1) : end;

        DateTime FirstSaturday(int year) => TimeDateHelpers.GetNthDayOfMonth(1, DayOfWeek.Saturday, month, year);
    }

    /// <summary>The player goes back, or stays for the price that was agreed.</summary>
    public void Process()
    {
        if (Date > Game.GetInstance().CurrentDate)
            return;
        var player = playerData;
        ClubBidFromData!.PlayerLeaveFromLoan(player);
        player.ReturnFromLoan(ClubBidToId, true);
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

    /// <summary>The user wants his player back.</summary>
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
        Process();
    }

    public void LoanCompleted() => Market.PendingTransferList.RemovePendingTransfer(playerData);

    /// <summary>Whoever ends a loan early pays, and that is always the user.</summary>
    private void PayTerminationFee()
    {
        if (IsManagedClubInvolved())
            Game.CurrentUserClub!.PayPlayerTransferFee(playerData.LoanTerminationCost, 0);
    }
}
