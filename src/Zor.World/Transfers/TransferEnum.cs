namespace Zor.World;

/// <summary>The names of bid states and transfer kinds in logs.</summary>
public static class TransferEnum
{
    /// <summary>The name of a state. Answers to loan bids and what players tell the user have none.</summary>
    public static string ProcessedString(eBidStatus status) =>
        status is >= eBidStatus.Unprocessed and <= eBidStatus.LoanBidAccepted or >= eBidStatus.LoanBidRejected and <= eBidStatus.Finalised
            ? status.ToString()
            : throw Unknown(status);

    private static ArgumentOutOfRangeException Unknown<T>(T value) => new(nameof(value), value, "It has no name.");
}
