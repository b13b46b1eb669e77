namespace Zor.World;

/// <summary>The loans of the football world.</summary>
public partial class LoanManager
{
    public LoanReturnManager ReturnManager { get; set; } = new();
}
