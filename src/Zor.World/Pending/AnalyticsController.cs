namespace Zor.World;

/// <summary>The account's record of what users do.</summary>
[Pending("The account: events are only logged on this machine.")]
public static class AnalyticsController
{
    public static void LogLeagueEvent(string eventName, int leagueId) => DebugZor.Log($"{eventName}: {LeagueData.GetName(leagueId)}");
}
