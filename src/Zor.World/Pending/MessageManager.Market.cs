/*
 * Writes news of loans and of work with national teams to the debug log as fixed sentences. These
 * methods do not go through Note, so they add nothing to the game's NotedMessages.
 */
namespace Zor.World;

/// <remarks>What is only logged until somebody can act on it.</remarks>
[Pending("Reports on players out on loan, and messages of work with national teams.")]
public static partial class MessageManager
{
    public static void LoanReport() => DebugZor.Log("There is news of players on loan.");

    public static void DeleteOldLoanReports() => DebugZor.Log("No reports on players out on loan are left.");

    public static void InternationalManagementFirstAdvisory() => DebugZor.Log("Countries look for managers too.");

    public static void InternationalManagementJobOffers() => DebugZor.Log("Countries look for a manager.");
}
