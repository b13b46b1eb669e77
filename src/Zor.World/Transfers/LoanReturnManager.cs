namespace Zor.World;

/// <summary>The running loans, in the order in which they began.</summary>
public partial class LoanReturnManager
{
    public List<LoanReturn> ReturnDates { get; set; } = [];
}
