namespace Zor.World;

/// <summary>What a club did with players of one position.</summary>
public sealed class TransferTransactionsData
{
    public int Count { get; set; }

    /// <summary>How many followed one another without a player of another position.</summary>
    public int Consecutive { get; set; }

    public int Amount { get; set; }

    public DateTime DateOfLast { get; set; }

    public void Clear() => Amount = Count = Consecutive = 0;
}
