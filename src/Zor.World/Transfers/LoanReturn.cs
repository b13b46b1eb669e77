namespace Zor.World;

/// <summary>A running loan: from the parent club to the borrower, until the return date.</summary>
public partial class LoanReturn : TransferBase
{
    public LoanReturn() => Type = eType.LoanReturn;

    /// <summary>The minimum date while no date is set.</summary>
    public DateTime ReturnDate { get; set; }

    /// <summary>Moves the player to the borrower.</summary>
    public void ActionLoan()
    {
        var game = Game.GetInstance();
        var player = game.g_PlayerData[PlayerId];
        player.ClubId = ClubBidFromId;
        game.g_ClubData[ClubBidToId].squad.RemovePlayer(PlayerId, eSquadAction.LoanedOut);
        game.g_ClubData[ClubBidFromId].squad.AddPlayer(PlayerId, eSquadAction.LoanedIn);
        Club.SetSquadNoAvailablity(ClubBidFromId, player.SquadNo, false);
    }

    /// <summary>The first Saturday of the month in which the borrower's season ends, always in the next calendar year.</summary>
    public void CalculateLoanReturnDate()
    {
        var today = Game.GetInstance().CurrentDate;
        int month = ClubBidFromData!.League.SeasonOneEnd;
        var end = FirstSaturday(today.Year);
        if (end < today)
            end = FirstSaturday(today.Year + 1);
        if (end.Year == today.Year)
            end = end.AddYears(1);
        ReturnDate = Date = end;

        DateTime FirstSaturday(int year) => TimeDateHelpers.GetNthDayOfMonth(1, DayOfWeek.Saturday, month, year);
    }

    /// <summary>Completes a loan of the shipped data when a career begins.</summary>
    public void SetupPreGameLoan()
    {
        if (ReturnDate != DateTime.MinValue)
            return;
        CalculateLoanReturnDate();
        playerData.LoanParentClubId = ClubBidToId;
        Debug.Assert(playerData.ClubId != ClubBidToId, "A player on loan is not at the club that owns him.");
    }

    /// <summary>The player goes back.</summary>
    public void Process()
    {
        var player = playerData;
        ClubBidFromData!.PlayerLeaveFromLoan(player);
        player.ReturnFromLoan(ClubBidToId, true);
        player.TransferedToClub();
        ClubBidToData!.PlayerReturnFromLoan(player);
    }
}
