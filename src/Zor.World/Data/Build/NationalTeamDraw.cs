/*
 * Builds one squad for each country code in the tuning and appends it to world.NationalTeams. Run
 * groups all players by country, best first, and fills each side line by line from its country's
 * group, so countries and ratings must be settled before. Retired reads the finished sides to
 * leave out men already called up, so it has to come after Run.
 */
namespace Zor.World;

/// <summary>Calls up 25 players for each national side.</summary>
public static class NationalTeamDraw
{
    private const string White = "FFFFFF";
    private const int NearlyWhite = 250;

    /// <summary>
    /// Indexed by a player's Line: 3 + 8 + 8 + 6 makes the 25. A country with fewer men in a line
    /// gets a smaller squad, as nothing fills the gap.
    /// </summary>
    private static readonly int[] Wanted = [3, 8, 8, 6];
    private static readonly int[] Formations = [0, 1, 12, 4, 26, 13];

    public static void Run(WorldSource world)
    {
        var chance = world.Chance("national teams");
        // The id breaks ties between equal ratings, so who is called up does not depend on the
        // order of world.Players.
        var byCountry = world
            .Players.GroupBy(p => p.Country)
            .ToDictionary(g => g.Key, g => g.OrderByDescending(p => p.Rating).ThenBy(p => p.Id).ToList());
        foreach (string code in world.Tuning.NationalTeams)
        {
            var country = world.CountryByCode[code];
            // White serves as the away shirt only if the home colour is more than 250 away from
            // it; a paler home colour brings in the country's second colour instead.
            string away = KitDraw.Distance(country.Colour, White) > NearlyWhite ? White : country.Second;
            var side = new SourceNationalTeam
            {
                Country = country,
                Formation = chance.Pick(Formations),
                Stadium = world.Stadiums.Where(s => s.Country == country).MaxBy(s => s.Seats)!,
                Home = new(country.Colour, country.Second, 1),
                Away = new(away, country.Colour, 1),
                Style =
                [
                    chance.Between(3, 5),
                    chance.Between(2, 4),
                    chance.Between(1, 4),
                    chance.Between(1, 5),
                    chance.Between(1, 3),
                    chance.Between(1, 3),
                ],
            };
            // Each group is already sorted by rating, so Take gets the best of the line, and the
            // squad ends up ordered by line, then by rating.
            for (int line = 0; line < 4; line++)
                side.Players.AddRange(byCountry[country].Where(p => p.Line == line).Take(Wanted[line]));
            world.NationalTeams.Add(side);
        }
    }

    /// <summary>Older players who no longer play for their country, which has enough others.</summary>
    public static List<SourcePlayer> Retired(WorldSource world)
    {
        var called = world.NationalTeams.SelectMany(t => t.Players).ToHashSet();
        // Called-up men count too, and exactly 150 players is not enough.
        var rich = world
            .Players.GroupBy(p => p.Country)
            .Where(g => g.Count() > 150 && world.NationalTeams.Exists(t => t.Country == g.Key))
            .Select(g => g.Key)
            .ToHashSet();
        // The rating decides which 300 stay; the last sort only puts those back in id order.
        return
        [
            .. world
                .Players.Where(p => p.Age >= 31 && rich.Contains(p.Country) && !called.Contains(p))
                .OrderByDescending(p => p.Rating)
                .ThenBy(p => p.Id)
                .Take(300)
                .OrderBy(p => p.Id),
        ];
    }
}
