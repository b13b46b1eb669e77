namespace Zor.World;

/// <summary>Moves that have been agreed for a later day.</summary>
public sealed class PendingTransferList
{
    public List<PendingTransfer> list { get; set; } = [];

    /// <summary>Clubs that look through their squads again tomorrow.</summary>
    public List<short> clubsToRefresh { get; set; } = [];

    public void Add(TransferBase transfer, ContractInfo? contract)
    {
        Debug.Assert(transfer.ClubBidFromData is not { IsTransferWindowOpen: true }, "A move waits although the window is open.");
        list.Add(new PendingTransfer(transfer, contract));
        transfer.playerData.PendingTransferExists = true;
    }

    /// <summary>The daily round, the latest agreement first.</summary>
    public void Process()
    {
        for (int i = list.Count - 1; i >= 0; i--)
        {
            var transfer = list[i];
            if (!transfer.Process())
                continue;
            list.RemoveAt(i);
            transfer.playerData.PendingTransferExists = list.Exists(other => other.PlayerId == transfer.PlayerId);
        }
        foreach (short club in clubsToRefresh)
            Game.clubData(club)?.UpdateAfterTransfers();
        clubsToRefresh.Clear();
    }

    /// <summary>The player's next move; one whose day has passed is as good as done.</summary>
    public PendingTransfer? PendingTransfer(int playerId) =>
        list.FindLast(transfer => transfer.PlayerId == playerId && transfer.Date >= Game.GetInstance().CurrentDate);

    public void RemovePendingTransfer(PlayerData playerData)
    {
        list.RemoveAll(transfer => transfer.PlayerId == playerData.Id);
        playerData.PendingTransferExists = false;
    }

    public void AddToRefreshList(short clubId)
    {
        if (clubId != 0 && !clubsToRefresh.Contains(clubId))
            clubsToRefresh.Add(clubId);
    }
}
