/*
 * Counts transfers by type. AddTransfer builds a Transfer from a move, has it created and passes
 * it to AddTransferHistory, which only raises counters and adds nothing to Moves or Loans.
 */
namespace Zor.World;

/// <summary>The moves of a career.</summary>
[Pending("The transfer history: moves are counted by kind, and then forgotten.")]
public sealed class TransferHistory
{
    /// <summary>
    /// Indexed by the value of eType, so the values must run from 0 without gaps: five members
    /// allow 0 to 4.
    /// </summary>
    private readonly int[] moves = new int[Enum.GetValues<eType>().Length];

    public List<Transfer> Moves { get; set; } = [];

    public List<LoanDeal> Loans { get; set; } = [];

    public Transfer AddTransfer(TransferBase move)
    {
        var transfer = new Transfer(move);
        transfer.Create();
        AddTransferHistory(transfer);
        return transfer;
    }

    public void AddTransferHistory(Transfer transfer)
    {
        moves[(int)transfer.Type]++;
        // Such a move counts twice, once as FreeAgent and once as a release.
        if (transfer is { Type: eType.FreeAgent, ClubBidFromId: 0 })
            Releases++;
    }

    /// <summary>Players who left a club for none.</summary>
    public int Releases { get; private set; }

    public int Count(eType type) => moves[(int)type];
}
