namespace Zor.World;

/// <remarks>What is only logged until somebody can act on it.</remarks>
[Pending("Messages of the transfer market, of loans and of work with national teams.")]
public static partial class MessageManager
{
    public static void TransferBidReceived(TransferBid bid) => DebugZor.Log($"{bid.ClubBidFromData?.Name} bids {bid.Amount} for {bid.PlayerId}.");

    public static void TransferFailedLackOfFunds(TransferBid bid) => DebugZor.Log($"There is no money for {bid.PlayerId}.");

    public static void TransferContractReceived(TransferBid bid) => DebugZor.Log($"{bid.PlayerId} has been offered a contract.");

    public static void LoanReport() => DebugZor.Log("There is news of players on loan.");

    public static void DeleteOldLoanReports() => DebugZor.Log("No reports on players out on loan are left.");

    public static void InternationalManagementFirstAdvisory() => DebugZor.Log("Countries look for managers too.");

    public static void InternationalManagementJobOffers() => DebugZor.Log("Countries look for a manager.");

    public static void WorldCupPointToProveNews(DateTime currentDate) => DebugZor.Log("Players want to prove themselves before the world's tournament.");
}
