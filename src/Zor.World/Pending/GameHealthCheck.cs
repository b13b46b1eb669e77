namespace Zor.World;

/// <summary>Remembers which steps of the competitions have succeeded.</summary>
[Pending("The daily check of the competitions: steps are only logged.")]
public static class GameHealthCheck
{
    public static void DailyHealthCheck()
    {
    }

    public static void SetLeaguePlayoffSuccessState(int associationId, bool isDone) => DebugZor.Log($"Play-offs of {associationId}: {(isDone ? "done" : "begun")}");

    public static bool SeasonCreatedSuccessfully { get; set; }

    public static bool CheckLeaguesInSeason(Season season) => season.Leagues.Count > 0;
}
