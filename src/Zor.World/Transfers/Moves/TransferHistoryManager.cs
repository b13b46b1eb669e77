namespace Zor.World;

/// <summary>All transfers of a career.</summary>
public sealed class TransferHistoryManager
{
    /// <summary>The transfers since the last save, which are not in the history yet.</summary>
    public List<Transfer> TransferHistory { get; set; } = [];

    public LoanDealManager LoanDealManager { get; } = new();

    public List<Transfer> History => Written.GetHistory();

    /// <summary>How many players have left a club without joining another.</summary>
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

    /// <summary>Adds a loan. It is not counted in the week's figures.</summary>
    public Transfer AddLoan(TransferBase transferBase)
    {
        var transfer = new Transfer(transferBase);
        transfer.Create();
        AddTransferHistory(transfer);
        return transfer;
    }

    public void AddTransferHistory(Transfer transfer) => TransferHistory.Add(transfer);

    public List<Transfer> HistoryForPlayer(int playerId) => Written.GetHistoryForPlayer(playerId);

    /// <summary>The day on which a club last signed the player for good; null if that has not happened in this career.</summary>
    public DateTime? LastPurchase(int playerId) =>
        HistoryForPlayer(playerId)
            .Where(move => move.Type is eType.Transfer or eType.FreeAgent && move.ClubBidFromId > 0)
            .Select(move => (DateTime?)move.Date)
            .Max();

    public List<Transfer> HistoryForClub(short clubId) => Written.GetHistoryForClub(clubId);

    /// <summary>This season's transfers. Those that are not in the stored history yet come first.</summary>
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
