namespace Zor.World;

/// <summary>The account's record of what users do.</summary>
[Pending("The account: events are only logged on this machine.")]
public static class AnalyticsController
{
    /// <summary>Money that left the user's club.</summary>
    public static void LogCashOutEvent(double amount, string source) => DebugZor.Log($"{source}: {amount:n0}");

    public static void LogEvent(string eventName, string details) => DebugZor.Log($"{eventName}: {details}");

    public static void LogLeagueEvent(string eventName, int leagueId) => DebugZor.Log($"{eventName}: {LeagueData.GetName(leagueId)}");
}
