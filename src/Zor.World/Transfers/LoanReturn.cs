namespace Zor.World;

/// <summary>A running loan: from the parent club to the borrower, until the return date.</summary>
public partial class LoanReturn : TransferBase
{
    public LoanReturn() => Type = eType.LoanReturn;

    /// <summary>The minimum date while no date is set.</summary>
    public DateTime ReturnDate { get; set; }
}
