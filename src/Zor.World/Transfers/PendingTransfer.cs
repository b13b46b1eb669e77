namespace Zor.World;

/// <summary>A move that has been agreed for a later day.</summary>
public sealed class PendingTransfer : TransferBase
{
    public ContractInfo? contractInfo { get; set; }
}
