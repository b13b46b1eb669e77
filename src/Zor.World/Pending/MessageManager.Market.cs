namespace Zor.World;

/// <remarks>What is only logged until somebody can act on it.</remarks>
[Pending("Messages of the transfer market, of loans and of work with national teams.")]
public static partial class MessageManager
{
    public static void TransferBidReceived(TransferBid bid) => DebugZor.Log($"{bid.ClubBidFromData?.Name} bids {bid.Amount} for {bid.PlayerId}.");

    public static void TransferShortlistBidRejected(TransferBid bid) => DebugZor.Log($"A bid for {bid.PlayerId} of the shortlist was refused.");

    public static void UnmanagedTransferBidRejected(TransferBid bid) => DebugZor.Log($"A bid for {bid.PlayerId} was refused.");

    public static void LoanReport() => DebugZor.Log("There is news of players on loan.");

    public static void DeleteOldLoanReports() => DebugZor.Log("No reports on players out on loan are left.");

    public static void InternationalManagementFirstAdvisory() => DebugZor.Log("Countries look for managers too.");

    public static void InternationalManagementJobOffers() => DebugZor.Log("Countries look for a manager.");

    public static void WorldCupPointToProveNews(DateTime currentDate) => DebugZor.Log("Players want to prove themselves before the world's tournament.");
}
