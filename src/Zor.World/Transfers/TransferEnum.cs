namespace Zor.World;

/// <summary>States and kinds of moves as logs name them.</summary>
public static class TransferEnum
{
    /// <summary>The answers to loan bids and what a player tells the user have no name here.</summary>
    public static string ProcessedString(eBidStatus status) =>
        status is >= eBidStatus.Unprocessed and <= eBidStatus.LoanBidAccepted or >= eBidStatus.LoanBidRejected and <= eBidStatus.Finalised
            ? status.ToString()
            : throw Unknown(status);

    private static ArgumentOutOfRangeException Unknown<T>(T value) => new(nameof(value), value, "It has no name.");
}
