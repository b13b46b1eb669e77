namespace Zor.World;

/// <summary>A club's signings or sales for one position.</summary>
public sealed class TransferTransactionsData
{
    public int Count { get; set; }

    /// <summary>How many of them came one after the other, without another position in between.</summary>
    public int Consecutive { get; set; }

    public int Amount { get; set; }

    public DateTime DateOfLast { get; set; }

    public void Clear() => Amount = Count = Consecutive = 0;
}
