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
}
