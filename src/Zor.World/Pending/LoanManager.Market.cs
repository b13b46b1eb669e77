/*
 * Holds the market side of the loan manager: a list of bids that callers can fill or replace, and
 * queries that answer "none" whatever the arguments. Process alone does work, handing over to
 * ReturnManager in the same way whether or not isLastDay is set.
 */
namespace Zor.World;

public partial class LoanManager
{
    public List<LoanBid> loanBids { get; set; } = [];

    /// <summary>Loans that run come to their end; nobody asks for another one.</summary>
    public void Process(bool isLastDay) => ReturnManager.Process();

    public void DeleteExpiredBids()
    {
    }

    public void MakeLoanBidsForClub(Club clubData)
    {
    }

    public void NewSeason()
    {
    }

    public void AddTransfersInProgress(List<int> playerIds)
    {
    }

    public bool AnyBidsForPlayer(int playerId) => false;

    public int GetNumberActiveLoanInBids(int clubId) => 0;

    public bool HasMadeLoanBid(int playerId, int clubId) => false;

    public bool HasOptionToBuy(int playerId) => false;

    public int OptionToBuyFee(int playerId) => 0;
}
