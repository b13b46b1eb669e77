namespace Zor.World;

/// <remarks>What the tournaments of national teams differ in.</remarks>
public partial class Competition
{
    private static readonly GroupPlaces[] fromFourGroups = [new(0, 1), new(1, 0), new(2, 3), new(3, 2)];

    // csharpier-ignore
    private static readonly Dictionary<CompetitionID, Tournament> tournaments = new()
    {
        [CompetitionID.FifaWorldCup] = new("worldcup", [3, 5, 7, 9], [new(0, 3), new(3, 0), new(1, 2), new(2, 1), new(4, 6), new(6, 4), new(5, 7), new(7, 5)],
            [(Continent.Europe, 13), (Continent.Asia, 5), (Continent.Africa, 5), (Continent.SouthAmerica, 5), (Continent.NorthAmerica, 3), (Continent.Australia, 1)]),
        [CompetitionID.Euros] = new("euros", [3, 5, 7, 8], [new(0, 1), new(2, 1), new(3, 0), new(7, 5), new(6, 5), new(4, 7)], [(Continent.Europe, 24)]),
        [CompetitionID.AfcAsianCup] = new("asia", [1, 3, 4], fromFourGroups, [(Continent.Asia, 16)]),
        [CompetitionID.CopaAmerica] = new("copamaerica", [1, 3, 5], fromFourGroups, [(Continent.SouthAmerica, 10), (Continent.NorthAmerica, 6)]),
        [CompetitionID.AfricaCupOfNations] = new("africa", [1, 3, 4], fromFourGroups, [(Continent.Africa, 16)]),
    };

    private Tournament Format => tournaments[(CompetitionID)ID];

    /// <summary>Null for a round that the tournament does not have, and for other competitions.</summary>
    public static RoundTurnTracker? GetTurnTrackerForRound(int round, int competitionID) =>
        tournaments.TryGetValue((CompetitionID)competitionID, out var plan) && round >= 0 && round < plan.LastTurns.Length
            ? new(round, round == 0 ? 0 : plan.LastTurns[round - 1] + 1, plan.LastTurns[round])
            : null;

    /// <summary>What a team that is still in a tournament has for certain.</summary>
    public InternationalTeam.CompetitionResult ReachedBy(short team)
    {
        if (!Cup.InCup.Contains(team))
            return InternationalTeam.CompetitionResult.GROUP;
        int won = Cup.Turn.SelectMany(turn => turn.Fixture).Count(match => match.IsPlayed && match.IsForSpecificTeam(team));
        return (InternationalTeam.CompetitionResult)(Format.LastTurns.Length - won);
    }

    /// <summary>The name of the tournament's plan among the game's files; null for other competitions.</summary>
    public static string? GetInternationalScheduleDatasourceFilename(int competitionID) =>
        tournaments.TryGetValue((CompetitionID)competitionID, out var plan) ? plan.Source : null;

    /// <param name="LastTurns">The last turn of each knockout round. A last round of two turns begins with the match for third place.</param>
    /// <param name="Places">Where the first two of each group go on.</param>
    /// <param name="Entrants">How many of the best teams of each continent take part.</param>
    private sealed record Tournament(string Source, int[] LastTurns, GroupPlaces[] Places, (Continent Continent, int Teams)[] Entrants);

    /// <summary>The matches of the first knockout round in which a group's winner and its second play.</summary>
    private readonly record struct GroupPlaces(int Winner, int RunnerUp);
}
