namespace Zor.World;

/// <summary>The moves of a career, from all its seasons.</summary>
public sealed class TransferHistoryManager
{
    /// <summary>Those that wait to be written to the history.</summary>
    public List<Transfer> TransferHistory { get; set; } = [];

    public LoanDealManager LoanDealManager { get; } = new();

    public List<Transfer> History => Written.GetHistory();

    /// <summary>Players who left a club for none.</summary>
    public int Releases =>
        SQLiteService.Current.transferHistoryTbl.Releases
        + TransferHistory.Count(move => move is { Type: eType.FreeAgent, ClubBidFromId: 0 });

    private TransferHistoryTbl Written
    {
        get
        {
            PersistTransferHistory();
            return SQLiteService.Current.transferHistoryTbl;
        }
    }

    public Transfer AddTransfer(TransferBase transferBase)
    {
        TransfersController.GetInstance().TransferTransactions.PlayerMoved(transferBase);
        return AddLoan(transferBase);
    }

    /// <summary>A move that the week's figures leave out.</summary>
    public Transfer AddLoan(TransferBase transferBase)
    {
        var transfer = new Transfer(transferBase);
        transfer.Create();
        AddTransferHistory(transfer);
        return transfer;
    }

    public void AddTransferHistory(Transfer transfer) => TransferHistory.Add(transfer);

    public List<Transfer> HistoryForPlayer(int playerId) => Written.GetHistoryForPlayer(playerId);

    /// <summary>When somebody last signed for a club for good; null where the career knows of no such day.</summary>
    public DateTime? LastPurchase(int playerId) =>
        HistoryForPlayer(playerId)
            .Where(move => move.Type is eType.Transfer or eType.FreeAgent && move.ClubBidFromId > 0)
            .Select(move => (DateTime?)move.Date)
            .Max();

    public List<Transfer> HistoryForClub(short clubId) => Written.GetHistoryForClub(clubId);

    /// <summary>The moves of the season that is being played, those that are not written yet first.</summary>
    public List<Transfer> SeasonHistory() =>
        [.. TransferHistory, .. SQLiteService.Current.transferHistoryTbl.GetHistoryForSeason(Season.GetCurrentSeasonID())];

    public List<Transfer> HistorySince(DateTime date) =>
        [.. SQLiteService.Current.transferHistoryTbl.GetHistorySince(date), .. TransferHistory.Where(move => move.Date >= date)];

    public void PersistTransferHistory()
    {
        if (TransferHistory.Count == 0)
            return;
        SQLiteService.Current.AddHistory(TransferHistory);
        TransferHistory.Clear();
    }

    public void RemoveAllTransferHistoryForPlayer(int playerId) => TransferHistory.RemoveAll(move => move.PlayerId == playerId);
}
