namespace Zor.World;

/// <summary>A loan as it is stored in the history.</summary>
public sealed class LoanDeal : TransferBase;
