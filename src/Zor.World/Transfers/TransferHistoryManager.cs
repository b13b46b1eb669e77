namespace Zor.World;

/// <summary>The moves of a career, from all its seasons.</summary>
public sealed class TransferHistoryManager
{
    /// <summary>Those that wait to be written to the history.</summary>
    public List<Transfer> TransferHistory { get; set; } = [];

    public List<LoanDeal> Loans { get; set; } = [];

    public List<Transfer> History => Written.GetHistory();

    /// <summary>Players who left a club for none.</summary>
    public int Releases => SQLiteService.Current.transferHistoryTbl.Releases + TransferHistory.Count(move => move is { Type: eType.FreeAgent, ClubBidFromId: 0 });

    private TransferHistoryTbl Written
    {
        get
        {
            PersistTransferHistory();
            return SQLiteService.Current.transferHistoryTbl;
        }
    }

    public Transfer AddTransfer(TransferBase move)
    {
        var transfer = new Transfer(move);
        transfer.Create();
        AddTransferHistory(transfer);
        return transfer;
    }

    public void AddTransferHistory(Transfer transfer) => TransferHistory.Add(transfer);

    public List<Transfer> HistoryForPlayer(int playerId) => Written.GetHistoryForPlayer(playerId);

    /// <summary>The transfers of the season that is being played.</summary>
    public List<Transfer> SeasonHistory() => Written.GetHistoryForSeason(Season.GetCurrentSeasonID());

    public void PersistTransferHistory()
    {
        if (TransferHistory.Count == 0)
            return;
        SQLiteService.Current.AddHistory(TransferHistory);
        TransferHistory.Clear();
    }
}
