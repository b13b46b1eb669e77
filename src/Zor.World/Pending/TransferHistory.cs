namespace Zor.World;

/// <summary>The moves of a career.</summary>
[Pending("The transfer history: moves are counted by kind, and then forgotten.")]
public sealed class TransferHistory
{
    private readonly int[] moves = new int[Enum.GetValues<eType>().Length];

    public Transfer AddTransfer(TransferBase move)
    {
        var transfer = new Transfer(move);
        transfer.Create();
        AddTransferHistory(transfer);
        return transfer;
    }

    public void AddTransferHistory(Transfer transfer) => moves[(int)transfer.Type]++;

    public int Count(eType type) => moves[(int)type];
}
