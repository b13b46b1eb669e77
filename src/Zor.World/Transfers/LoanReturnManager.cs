namespace Zor.World;

/// <summary>The running loans, in the order in which they began.</summary>
public partial class LoanReturnManager
{
    public List<LoanReturn> ReturnDates { get; set; } = [];

    public void AddReturnDate(LoanReturn loanReturn)
    {
        bool isFirst = !ReturnDates.Exists(loan => loan.PlayerId == loanReturn.PlayerId);
        Debug.Assert(isFirst, "Could not create loan return");
        if (isFirst)
            ReturnDates.Add(loanReturn);
    }

    /// <summary>The player's running loan, if he has one.</summary>
    public LoanReturn? getPlayersLoanEnd(int playerId) => ReturnDates.Find(loan => loan.PlayerId == playerId);

    public List<LoanReturn> LoanedOutByClub(int clubID) => ReturnDates.FindAll(loan => loan.ClubBidToId == clubID);

    public List<int> PlayerIdsLoanedOutByClub(int clubId) => LoanedOutByClub(clubId).ConvertAll(loan => loan.PlayerId);

    public List<PlayerData> PlayersLoanedOutByClub(int clubId) => PlayerIdsLoanedOutByClub(clubId).ConvertAll(Game.playerData);

    public int PlayersLoanedOutByClubCount(int clubId) => ReturnDates.Count(loan => loan.ClubBidToId == clubId);
}
