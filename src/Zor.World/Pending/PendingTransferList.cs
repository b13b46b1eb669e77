/*
 * Keeps a public list of agreed moves that its own methods leave alone: Add only logs the player
 * and the day, the lookup answers null, and Process does nothing.
 */
namespace Zor.World;

/// <summary>Moves that have been agreed for a later day.</summary>
[Pending("Bids: every move is completed at once.")]
public sealed class PendingTransferList
{
    public List<PendingTransfer> list { get; set; } = [];

    public void Add(TransferBase transfer, ContractInfo contract) => DebugZor.Log($"The move of {transfer.playerData.Name} on {transfer.Date:d} is forgotten.");

    public PendingTransfer? PendingTransfer(int playerId) => null;

    public void Process()
    {
    }

    public void AddToRefreshList(short clubId)
    {
    }
}
