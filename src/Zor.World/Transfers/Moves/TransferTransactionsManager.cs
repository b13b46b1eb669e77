namespace Zor.World;

/// <summary>A club's transfers, in total and since the last window.</summary>
public sealed class TransferTransactionsManager
{
    public TransferTransactionsPeriod TotalTransactions { get; } = new();

    public TransferTransactionsPeriod CurrentTransactions { get; } = new();

    public int CurrentBalance => TotalTransactions.Balance;

    public void IncomingPlayerAction(PlayerData playerData, int Amount)
    {
        CurrentTransactions.IncomingPlayerAction(playerData, Amount);
        TotalTransactions.IncomingPlayerAction(playerData, Amount);
    }

    public void OutgoingPlayerAction(PlayerData playerData, int Amount)
    {
        CurrentTransactions.OutgoingPlayerAction(playerData, Amount);
        TotalTransactions.OutgoingPlayerAction(playerData, Amount);
    }

    public void PeriodEnded(Club clubData) => CurrentTransactions.Clear();
}
