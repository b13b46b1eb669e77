namespace Zor.World;

/// <summary>The running loans, in the order in which they began.</summary>
public partial class LoanReturnManager
{
    public List<LoanReturn> ReturnDates { get; set; } = [];

    public void AddReturnDate(LoanReturn loanReturn)
    {
        bool isFirst = !DoesReturnDateForPlayerExist(loanReturn.PlayerId);
        Debug.Assert(isFirst, "Could not create loan return");
        if (isFirst)
            ReturnDates.Add(loanReturn);
    }

    /// <summary>Adds a new loan, also to the history, from which the loans of a club are shown.</summary>
    public void Begin(LoanReturn loanReturn)
    {
        TransfersController.GetInstance().HistoryManager.AddTransfer(loanReturn);
        AddReturnDate(loanReturn);
    }

    /// <summary>Sets the end of loans that are in the shipped data.</summary>
    public void SetupPreGameLoans()
    {
        foreach (var loan in ReturnDates)
        {
            loan.SetupPreGameLoan();
            TransfersController.GetInstance().HistoryManager.AddTransfer(loan);
        }
    }

    /// <summary>
    /// Ends the loans that are over, the latest first. Players who have already left the borrower stay where they are. Runs every day; a
    /// return that fails is tried again the next day.
    /// </summary>
    public void Process()
    {
        for (int i = ReturnDates.Count - 1; i >= 0; i--)
        {
            var loan = ReturnDates[i];
            if (!loan.IsDue)
                continue;
            bool isDone = !loan.playerData.IsLoanedFromClub(loan.ClubBidToId) || Game.GetInstance().Do("end of a loan", loan.Process);
            // One that was put off is not due any more.
            if (isDone && loan.IsDue)
                ReturnDates.RemoveAt(i);
        }
    }

    /// <summary>The player's running loan, if he has one.</summary>
    public LoanReturn? getPlayersLoanEnd(int playerId) => ReturnDates.Find(loan => loan.IsLoanForPlayer(playerId));

    public bool DoesReturnDateForPlayerExist(int playerId) => getPlayersLoanEnd(playerId) != null;

    /// <summary>Calls back one of the user's players; false when he is not on loan.</summary>
    public bool RecallPlayerFromLoan(int playerId)
    {
        if (getPlayersLoanEnd(playerId) is not { } loan)
            return false;
        loan.RecallPlayerFromLoan();
        LoanComplete(playerId);
        return true;
    }

    /// <summary>Sends back a player whom the user has borrowed; false when he has not.</summary>
    public bool TerminatePlayerLoan(PlayerData playerData)
    {
        if (getPlayersLoanEnd(playerData.Id) is not { } loan)
            return false;
        loan.EndPrematurely();
        loan.LoanCompleted();
        LoanComplete(playerData.Id);
        return true;
    }

    public void LoanComplete(int playerId)
    {
        int place = ReturnDates.FindIndex(loan => loan.PlayerId == playerId);
        if (place >= 0)
            ReturnDates.RemoveAt(place);
    }

    public List<LoanReturn> LoanedOutByClub(int clubID) => ReturnDates.FindAll(loan => loan.ClubBidToId == clubID);

    public List<int> PlayerIdsLoanedOutByClub(int clubId) => LoanedOutByClub(clubId).ConvertAll(loan => loan.PlayerId);

    public List<PlayerData> PlayersLoanedOutByClub(int clubId) => PlayerIdsLoanedOutByClub(clubId).ConvertAll(Game.playerData);
}
