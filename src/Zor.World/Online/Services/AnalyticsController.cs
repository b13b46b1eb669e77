namespace Zor.World;

/// <summary>Hands what happens to whoever writes it down. Usually nobody does.</summary>
public static class AnalyticsController
{
    /// <summary>Money that left the user's club.</summary>
    public static void LogCashOutEvent(double amount, string source) => LogEvent("cashOut", $"{source} {amount:0}");

    public static void LogEvent(string eventName, string details) => OnlineServices.Analytics?.Log(eventName, details);

    public static void LogLeagueEvent(string eventName, int leagueId) => LogEvent(eventName, LeagueData.GetName(leagueId));
}
