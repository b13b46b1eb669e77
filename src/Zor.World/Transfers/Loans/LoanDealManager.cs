namespace Zor.World;

/// <summary>Loans of the past, as old saves hold them.</summary>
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
