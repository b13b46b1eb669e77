namespace Zor.World;

public partial class Competition
{
    /// <summary>The last turn of each knockout round. A last round of two turns begins with the match for third place.</summary>
    private static readonly Dictionary<CompetitionID, (string Source, int[] LastTurns)> tournaments = new()
    {
        [CompetitionID.FifaWorldCup] = ("worldcup", [3, 5, 7, 9]),
        [CompetitionID.Euros] = ("euros", [3, 5, 7, 8]),
        [CompetitionID.AfcAsianCup] = ("asia", [1, 3, 4]),
        [CompetitionID.CopaAmerica] = ("copamaerica", [1, 3, 5]),
        [CompetitionID.AfricaCupOfNations] = ("africa", [1, 3, 4]),
    };

    /// <summary>Null for a round that the tournament does not have, and for other competitions.</summary>
    public static RoundTurnTracker? GetTurnTrackerForRound(int round, int competitionID) =>
        tournaments.TryGetValue((CompetitionID)competitionID, out var plan) && round >= 0 && round < plan.LastTurns.Length
            ? new(round, round == 0 ? 0 : plan.LastTurns[round - 1] + 1, plan.LastTurns[round])
            : null;

    /// <summary>The name of the tournament's plan among the game's files; null for other competitions.</summary>
    public static string? GetInternationalScheduleDatasourceFilename(int competitionID) =>
        tournaments.TryGetValue((CompetitionID)competitionID, out var plan) ? plan.Source : null;
}
