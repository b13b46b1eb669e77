namespace Zor.World;

/// <remarks>Players who are out on loan stand in the squad of the club that borrows them; the register of loans knows their owner.</remarks>
public partial class PlayerSquad
{
    private static LoanManager Loans => TransfersController.GetInstance().LoanManager;

    public List<PlayerData> LoanedOutPlayers
    {
        get
        {
            Debug.Assert(ClubId > 0, "Only clubs have players on loan.");
            return Loans.ReturnManager.PlayersLoanedOutByClub(ClubId);
        }
    }

    public List<int> LoanedOutPlayerIds
    {
        get
        {
            Debug.Assert(ClubId > 0, "Only clubs have players on loan.");
            return Loans.ReturnManager.PlayerIdsLoanedOutByClub(ClubId);
        }
    }

    public List<PlayerData> AllPlayersData => ClubId > 0 ? [.. playerData, .. LoanedOutPlayers] : playerData;

    public int LoanedInPlayersCount => CountWhere(player => player.IsOnLoan);
    public bool CanLoanInPlayers => LoanedInPlayersCount + Loans.GetNumberActiveLoanInBids(ClubId) < MaxNumLoanedInPlayers;

    public List<int> AllPlayersIds(bool includeLoanedOut) =>
        includeLoanedOut && ClubId > 0 ? [.. players, .. LoanedOutPlayerIds] : [.. players];
}
