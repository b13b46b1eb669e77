namespace Zor.World;

/// <summary>Transfers that are agreed and take place on a later day.</summary>
public sealed class PendingTransferList
{
    public List<PendingTransfer> list { get; set; } = [];

    /// <summary>Clubs whose squads have changed and are evaluated again the next day.</summary>
    public List<short> clubsToRefresh { get; set; } = [];

    public void Add(TransferBase transfer, ContractInfo? contract)
    {
        Debug.Assert(transfer.ClubBidFromData is not { IsTransferWindowOpen: true }, "A move waits although the window is open.");
        list.Add(new PendingTransfer(transfer, contract));
        transfer.playerData.PendingTransferExists = true;
    }

    /// <summary>Carries out the transfers of the day, the latest agreement first. One that fails is dropped.</summary>
    public void Process()
    {
        for (int i = list.Count - 1; i >= 0; i--)
        {
            var transfer = list[i];
            bool isOver = true;
            Game.GetInstance().Do("agreed transfer", () => isOver = transfer.Process());
            if (!isOver)
                continue;
            list.RemoveAt(i);
            transfer.playerData.PendingTransferExists = list.Exists(other => other.PlayerId == transfer.PlayerId);
        }
        Game.GetInstance().DoForEach("squads after transfers", clubsToRefresh, club => Game.clubData(club)?.UpdateAfterTransfers());
        clubsToRefresh.Clear();
    }

    /// <summary>The player's next transfer. One whose day has passed no longer counts.</summary>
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
