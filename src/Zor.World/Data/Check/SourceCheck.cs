/*
 * Tests the source data of the world, not the built game records, and yields a finding for each
 * name pool or sponsor list that is too small and for each club or player whose name the guard
 * takes for real. It is an iterator, so nothing is tested until a caller loops over the result.
 */
namespace Zor.World;

/// <summary>
/// Tests what the built files no longer show: whether there are enough names to draw from, and whether a real name has slipped in.
/// </summary>
public static class SourceCheck
{
    private const int Nationalities = 95,
        Sponsors = 20;

    public static IEnumerable<WorldFinding> Run(WorldSource world)
    {
        if (world.Names.Count < Nationalities)
            yield return new("names", "the folder", $"holds {world.Names.Count} nationalities and not {Nationalities}");
        var playable = world.PlayedLeagues.Select(l => l.Country).ToHashSet();
        foreach (var (code, pool) in world.Names)
        {
            // A country with a played league needs the larger pool. Repeated names count once, so
            // 150 forenames with one of them listed twice make 149, and the pool is reported.
            var (forenames, surnames) = playable.Contains(code) ? (150, 300) : (60, 120);
            int first = NamePool.Split(pool.Forenames).Distinct().Count(),
                last = NamePool.Split(pool.Surnames).Distinct().Count();
            if (first < forenames || last < surnames)
                yield return new(
                    $"names/{code}.json",
                    "the pool",
                    $"has {first} forenames and {last} surnames and not {forenames} and {surnames}"
                );
        }
        if (world.Sponsors.Count < Sponsors)
            yield return new("sponsors.json", "the list", $"has {world.Sponsors.Count} sponsors and not {Sponsors}");
        foreach (var club in world.Clubs.Where(c => world.Guard.IsReal(c.Name)))
            yield return new($"clubs/{club.Country.Code}.json", club.Name, "is a real club");
        foreach (var player in world.Players.Where(p => world.Guard.IsReal($"{p.Forename} {p.Surname}")))
            yield return new($"names/{player.Country.Code}.json", $"{player.Forename} {player.Surname}", "is a real player");
    }
}
