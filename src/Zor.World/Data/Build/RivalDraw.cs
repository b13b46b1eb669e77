namespace Zor.World;

/// <summary>Finds each club's rivals, and gives the data ids, some of which the game knows as bitter rivals.</summary>
public static class RivalDraw
{
    /// <summary>The countries of the game's own groups of bitter rivals. One club stands for each group.</summary>
    // csharpier-ignore
    private static readonly (string Country, short[] Clubs)[] Feuds =
    [
        ("ENG", [47, 1, 88, 12, 15, 72, 2, 18, 52]), ("ESP", [140, 168, 165]), ("ITA", [110, 111, 109, 108]), ("FRA", [180, 218]), ("SCO", [270, 275, 283]),
        ("NED", [300, 295, 292, 602]), ("POR", [338]), ("TUR", [373, 375]), ("BRA", [380]), ("ARG", [350]), ("GRE", [429]), ("BEL", [424]),
    ];

    /// <summary>How many miles apart two clubs are too far for a rivalry.</summary>
    private const int FarAway = 400;

    public static void DealDataIds(WorldSource world, Chance chance)
    {
        var known = new HashSet<int>();
        foreach (var (country, first) in Feuds.SelectMany(f => f.Clubs.Select(club => (f.Country, club))))
        {
            var dataIds = FeudOf(first);
            known.UnionWith(dataIds.Select(id => (int)id));
            var free = world
                .Clubs.Where(c => c.Country.Code == country && c.DataId == 0 && c.League.Division <= 2)
                .OrderByDescending(c => c.ElevenSum)
                .ToList();
            var group = free.Take(1).Concat(free.Skip(1).OrderBy(c => Miles(c, free[0])).Take(dataIds.Count - 1)).ToList();
            for (int i = 0; i < group.Count; i++)
                group[i].DataId = dataIds[i];
            // The first club of the group is a rival of all others. The swap makes sure that no club's id is also its data id.
            if (group.Exists(c => c.DataId == c.Id))
                (group[0].DataId, group[1].DataId) = (group[1].DataId, group[0].DataId);
        }
        var ids = Enumerable.Range(1000, 3200).Where(id => !ClubIDData.IsBundesligaTeam(id) && !known.Contains(id)).ToList();
        chance.Shuffle(ids);
        int next = 0;
        foreach (var club in world.Clubs.Where(c => c.DataId == 0))
        {
            if (ids[next] == club.Id)
                next++;
            club.DataId = ids[next++];
        }
    }

    /// <summary>A club, its rivals, their rivals and so on, by data ids.</summary>
    private static List<short> FeudOf(short first)
    {
        var feud = new List<short> { first };
        for (int i = 0; i < feud.Count; i++)
            foreach (var (club, rivals) in TransferLeagueData.CLUB_RIVALS)
                feud.AddRange((
                        club == feud[i] ? rivals
                        : rivals.Contains(feud[i]) ? [club]
                        : []
                    ).Where(id => !feud.Contains(id)).ToList());
        return feud;
    }

    /// <summary>
    /// Makes neighbours of similar strength rivals. A club has one or two, unless it lies alone in its part of a large country.
    /// </summary>
    public static void Run(WorldSource world)
    {
        foreach (var country in world.Clubs.GroupBy(c => c.Country))
        {
            var clubs = country.ToList();
            foreach (var club in clubs)
            {
                var near = clubs
                    .Where(c => c != club && !c.Rivals.Contains(club) && !club.Rivals.Contains(c) && Miles(c, club) < FarAway)
                    .OrderBy(c => Miles(c, club) + Math.Abs(c.Rating - club.Rating) * 25 + c.Rivals.Count * 60)
                    .FirstOrDefault();
                if (near == null || club.Rivals.Count >= 2)
                    continue;
                club.Rivals.Add(near);
                near.Rivals.Add(club);
            }
        }
    }

    private static double Miles(SourceClub one, SourceClub other)
    {
        double north = (one.Town.Latitude - other.Town.Latitude) * 69,
            east = (one.Town.Longitude - other.Town.Longitude) * 45;
        return Math.Sqrt(north * north + east * east);
    }
}
