namespace Zor.World;

/// <summary>A loan, as the history keeps it.</summary>
public sealed class LoanDeal : TransferBase;
