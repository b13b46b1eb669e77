namespace Zor.World;

/// <summary>A club's purchases and sales in a period.</summary>
public sealed class TransferTransactionsPeriod
{
    public TransferTransactionsItem TransactionsIn { get; } = new();

    public TransferTransactionsItem TransactionsOut { get; } = new();

    /// <summary>What was spent less what was earned.</summary>
    public int Balance => TransactionsIn.Balance - TransactionsOut.Balance;

    public void IncomingPlayerAction(PlayerData playerData, int Amount) => TransactionsIn.PlayerAction(playerData, Amount);

    public void OutgoingPlayerAction(PlayerData playerData, int Amount) => TransactionsOut.PlayerAction(playerData, Amount);

    public void Clear()
    {
        TransactionsIn.Clear();
        TransactionsOut.Clear();
    }
}
