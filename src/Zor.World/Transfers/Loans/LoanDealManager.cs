namespace Zor.World;

/// <summary>Past loans, which only old saves contain.</summary>
public sealed class LoanDealManager
{
    public List<LoanDeal> loanHistory { get; set; } = [];

    public LoanDeal Add(TransferBase transferBase)
    {
        var deal = new LoanDeal();
        deal.Copy(transferBase);
        loanHistory.Add(deal);
        return deal;
    }
}
