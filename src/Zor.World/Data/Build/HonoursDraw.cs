namespace Zor.World;

/// <summary>Writes the history of every competition since 1990. Great clubs have won most, but not everything.</summary>
public static class HonoursDraw
{
    private const int FirstYear = 1990;

    public static void Run(WorldSource world)
    {
        foreach (var league in world.PlayedLeagues)
            WriteLeague(world, league);
        foreach (var cup in world.Cups)
        {
            var chance = world.Chance("cup " + cup.Id);
            var clubs = world.Clubs.Where(c => c.Country.Code == cup.Country && c.League.Division <= (cup.IsSuperCup ? 1 : 2)).ToList();
            // This summer's super cups are still to be played.
            int last = LastYear(world.CountryByCode[cup.Country].Continent) - (cup.IsSuperCup && clubs[0].Country.Continent == 1 ? 1 : 0);
            for (int year = FirstYear; year <= last; year++)
                cup.Honours.Add(new(PickWinner(clubs, cup.IsSuperCup ? 5 : 3, chance), year));
        }
        foreach (var group in world.Cups.GroupBy(c => c.Country))
            if (group.FirstOrDefault(c => c.IsSuperCup) is { } superCup)
            {
                var champion = world.PlayedLeagues.First(l => l.Country == group.Key && l.Division == 1).Members;
                var winner = group.First(c => c.Order == 1).Honours[^1].Club;
                superCup.Entrants.AddRange([champion[0], winner == champion[0] ? champion[1] : winner]);
            }
        foreach (var competition in world.Competitions)
            WriteCompetition(world, competition);
    }

    /// <summary>The last season whose title is won when the world begins.</summary>
    public static int LastYear(int continent) => continent == 1 ? 2023 : 2022;

    private static void WriteLeague(WorldSource world, SourceLeague league)
    {
        var chance = world.Chance("league " + league.Id);
        int last = LastYear(league.Members[0].Country.Continent);
        var rivals = world
            .Clubs.Where(c => c.League.Country == league.Country && Math.Abs(c.League.Division - league.Division) <= 1)
            .Where(c => c.League.Division <= Math.Max(2, league.Division))
            .ToList();
        for (int year = FirstYear; year < last; year++)
            league.Honours.Add(new(league.Division == 1 ? PickWinner(rivals, 6, chance) : chance.Pick(rivals), year));
        // The last champion of a lower division has been promoted, so he is now in the league above.
        var above = world.PlayedLeagues.FirstOrDefault(l => l.Country == league.Country && l.Division == league.Division - 1);
        league.Honours.Add(new(above == null ? league.Members[0] : above.Members[^Math.Max(1, league.Promoted)], last));
    }

    private static void WriteCompetition(WorldSource world, SourceCompetition competition)
    {
        var chance = world.Chance("competition " + competition.Id);
        var codes = competition
            .Direct.Values.Concat(competition.Qualifying.Values)
            .SelectMany(c => c.Split(' '))
            .Concat(competition.Places.Keys)
            .ToHashSet();
        var clubs = world
            .Clubs.Where(c =>
                c.League is { Played: true, Division: 1 }
                && competition.Continents.Contains(c.Country.Continent)
                && (codes.Count == 0 || codes.Contains(c.Country.Code))
            )
            .ToList();
        int last = LastYear(competition.Continents[0]) - (competition.Id is 5 or 7 ? 1 : 0);
        for (int year = FirstYear; year <= last; year++)
        {
            var winner = PickWinner(clubs, competition.Id is 1 or 4 or 9 ? 4 : 8, chance);
            competition.Honours.Add(
                new(year == last && competition.Holder != 0 ? clubs.Find(c => c.Id == competition.Holder)! : winner, year)
            );
        }
    }

    private static SourceClub PickWinner(List<SourceClub> clubs, int steepness, Chance chance)
    {
        double best = clubs.Max(c => c.Rating);
        return clubs[
            chance.PickWeighted(
                clubs.ConvertAll(c =>
                {
                    double weight = 1,
                        likeness = Math.Max(0.05, 1 - (best - c.Rating) / 14);
                    for (int i = 0; i < steepness; i++)
                        weight *= likeness;
                    return weight;
                })
            )
        ];
    }
}
