namespace Zor.World;

public partial class LoanManager
{
    public List<LoanBid> loanBids { get; set; } = [];

    /// <summary>Nobody asks for a loan before there is a market.</summary>
    public int GetNumberActiveLoanInBids(int clubId) => 0;

    public bool HasMadeLoanBid(int playerId, int clubId) => false;

    public bool HasOptionToBuy(int playerId) => false;

    public int OptionToBuyFee(int playerId) => 0;
}
