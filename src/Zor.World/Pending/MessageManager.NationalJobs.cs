namespace Zor.World;

/// <remarks>What is only logged until somebody can act on it.</remarks>
[Pending("Messages of work with national teams.")]
public static partial class MessageManager
{
    public static void InternationalManagementFirstAdvisory() => DebugZor.Log("Countries look for managers too.");

    public static void InternationalManagementJobOffers() => DebugZor.Log("Countries look for a manager.");
}
