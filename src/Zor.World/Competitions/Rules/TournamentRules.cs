using static Zor.World.InternationalTeam;

namespace Zor.World;

/// <summary>All that is special about one tournament of national teams.</summary>
/// <param name="Trophy">Its record among the cups. Data packs use the same number to name the tournament.</param>
/// <param name="Plan">The name of the game file with its plan.</param>
public sealed record TournamentRules(CompetitionID ID, CupID Trophy, string Plan)
{
    private static readonly GroupPlaces[] FromFourGroups = [new(0, 1), new(1, 0), new(2, 3), new(3, 2)];

    // csharpier-ignore
    public static readonly TournamentRules[] All =
    [
        new(CompetitionID.FifaWorldCup, CupID.FifaWorldCup, "worldcup")
        {
            FirstYear = 2026,
            LastTurns = [3, 5, 7, 9],
            Places = [new(0, 3), new(3, 0), new(1, 2), new(2, 1), new(4, 6), new(6, 4), new(5, 7), new(7, 5)],
            Entrants = [(Continent.Europe, 13), (Continent.Asia, 5), (Continent.Africa, 5), (Continent.SouthAmerica, 5), (Continent.NorthAmerica, 3), (Continent.Australia, 1)],
            WinnersAreAtHome = true,
        },
        new(CompetitionID.Euros, CupID.Euros, "euros")
        {
            FirstYear = 2024,
            Homes = [Continent.Europe],
            LastTurns = [3, 5, 7, 8],
            Places = [new(0, 1), new(2, 1), new(3, 0), new(7, 5), new(6, 5), new(4, 7)],
            Entrants = [(Continent.Europe, 24)],
            BestThirds = 4,
        },
        new(CompetitionID.AfcAsianCup, CupID.AfcAsianCup, "asia")
        {
            FirstYear = 2027,
            Homes = [Continent.Asia, Continent.Australia],
            LastTurns = [1, 3, 4],
            Places = FromFourGroups,
            Entrants = [(Continent.Asia, 16)],
        },
        new(CompetitionID.CopaAmerica, CupID.CopaAmerica, "copamaerica")
        {
            Homes = [Continent.SouthAmerica, Continent.NorthAmerica],
            LastTurns = [1, 3, 5],
            Places = FromFourGroups,
            Entrants = [(Continent.SouthAmerica, 10), (Continent.NorthAmerica, 6)],
        },
        new(CompetitionID.AfricaCupOfNations, CupID.AfricaCupOfNations, "africa")
        {
            Homes = [Continent.Africa],
            LastTurns = [1, 3, 4],
            Places = FromFourGroups,
            Entrants = [(Continent.Africa, 16)],
        },
    ];

    /// <summary>0 for one that is never held.</summary>
    public int FirstYear { get; init; }

    /// <summary>The continents whose championship it is.</summary>
    public Continent[] Homes { get; init; } = [];

    /// <summary>The last turn of each knockout round. A last round of two turns begins with the match for third place.</summary>
    public required int[] LastTurns { get; init; }

    /// <summary>For each group, the next matches of its first two teams.</summary>
    public required GroupPlaces[] Places { get; init; }

    /// <summary>How many of the best teams of each continent take part.</summary>
    public required (Continent Continent, int Teams)[] Entrants { get; init; }

    /// <summary>How many of the teams in third place go on.</summary>
    public int BestThirds { get; init; }

    /// <summary>Whether a group's winner always plays its next match at home. Otherwise the team that gets there first does.</summary>
    public bool WinnersAreAtHome { get; init; }

    public int Teams => Entrants.Sum(entry => entry.Teams);

    public int Groups => Places.Length;

    /// <summary>What a team can reach, the least first. Small tournaments go from their groups to the quarter-finals.</summary>
    public IEnumerable<CompetitionResult> Results =>
        Enumerable.Range(0, LastTurns.Length + 1).Select(result => (CompetitionResult)result).Append(CompetitionResult.GROUP).Reverse();

    /// <summary>The teams that would take part if it began today: the best of each continent.</summary>
    public IEnumerable<InternationalTeam> BestTeams
    {
        get
        {
            var best = Game.GetInstance().g_InternationalTeam.Values.OrderByDescending(team => team.RatingAtBest).ToList();
            return Entrants.SelectMany(entry => best.Where(team => team.ContinentID == (int)entry.Continent).Take(entry.Teams));
        }
    }

    /// <summary>Whether teams of its continent take part.</summary>
    public bool IsOpenTo(InternationalTeam team) => Array.Exists(Entrants, entry => (int)entry.Continent == team.ContinentID);

    /// <summary>
    /// The result that satisfies those who expect so much. A tournament without a round of 16 has its last 16 in the groups.
    /// </summary>
    public CompetitionResult AimFor(CompetitionResult expected) =>
        Results.LastOrDefault(result => result >= expected, CompetitionResult.NONE);

    /// <summary>How many steps lead to a result. The group stage is the first.</summary>
    public int StepsTo(CompetitionResult reached) => Results.Count(result => result >= reached);

    /// <summary>Null for competitions of clubs.</summary>
    public static TournamentRules? Of(int competition) => Array.Find(All, rules => (int)rules.ID == competition);

    /// <summary>The matches of the first knockout round in which a group's winner and its second play.</summary>
    public readonly record struct GroupPlaces(int Winner, int RunnerUp);
}
