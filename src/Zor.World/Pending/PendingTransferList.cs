namespace Zor.World;

/// <summary>Moves that have been agreed for a later day.</summary>
[Pending("The transfer market: every move is completed at once.")]
public sealed class PendingTransferList
{
    public void AddToRefreshList(short clubId)
    {
    }
}
