namespace Zor.World;

public partial class LoanManager
{
    /// <summary>Nobody asks for a loan before there is a market.</summary>
    public int GetNumberActiveLoanInBids(int clubId) => 0;
}
