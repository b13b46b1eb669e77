namespace Zor.World;

/// <summary>The national sides' tournaments and who has won them.</summary>
public static class InternationalHonoursDraw
{
    // csharpier-ignore
    public static readonly (int Id, string Name, int[] Continents, int[] Years)[] Cups =
    [
        (1, "World Nations Trophy", [1, 2, 3, 4, 5, 6], [1950, 1954, 1958, 1962, 1966, 1970, 1974, 1978, 1982, 1986, 1990, 1994, 1998, 2002, 2006, 2010, 2014, 2018, 2022]),
        (13, "European Nations Trophy", [1], [1960, 1964, 1968, 1972, 1976, 1980, 1984, 1988, 1992, 1996, 2000, 2004, 2008, 2012, 2016, 2020]),
        (37, "Asian Nations Trophy", [4, 6], [1964, 1968, 1972, 1976, 1980, 1984, 1988, 1992, 1996, 2000, 2004, 2007, 2011, 2015, 2019]),
        (39, "South American Nations Trophy", [2], [1987, 1989, 1991, 1993, 1995, 1997, 1999, 2001, 2004, 2007, 2011, 2015, 2016, 2019, 2021]),
        (41, "African Nations Trophy", [5], [1990, 1992, 1994, 1996, 1998, 2000, 2002, 2004, 2006, 2008, 2010, 2012, 2013, 2015, 2017, 2019, 2021]),
    ];

    public static IEnumerable<(int Cup, SourceCountry Country, int Year)> Winners(WorldSource world)
    {
        foreach (var cup in Cups)
        {
            var chance = world.Chance("nations " + cup.Id);
            var sides = world
                .NationalTeams.Where(t => cup.Continents.Contains(t.Country.Continent))
                .OrderByDescending(t => t.Players.Sum(p => p.Rating))
                .Take(8)
                .ToList();
            foreach (int year in cup.Years)
                yield return (cup.Id, sides[(int)(chance.Fraction() * chance.Fraction() * sides.Count)].Country, year);
        }
    }
}
