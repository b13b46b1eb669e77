namespace Zor.World;

/// <summary>Finds each club's rivals, and gives the data ids, some of which the game knows as bitter rivals.</summary>
public static class RivalDraw
{
    /// <summary>Data ids whose clubs the game treats as bitter rivals of each other, by the country they are given to.</summary>
    private static readonly (string Country, int[] DataIds)[] Feuds =
    [
        ("ENG", [49, 44, 47, 31]), ("ENG", [1, 80]), ("ENG", [88, 84]), ("ENG", [12, 27]), ("ENG", [15, 5]), ("ENG", [72, 62]), ("ENG", [2, 4]), ("ENG", [18, 77]), ("ENG", [52, 76]),
        ("ESP", [140, 163, 148, 139]), ("ESP", [168, 162]), ("ESP", [165, 138]),
        ("ITA", [110, 128]), ("ITA", [111, 123]), ("ITA", [109, 115]), ("ITA", [108, 125]),
        ("FRA", [180, 192]), ("FRA", [218, 224, 246]), ("SCO", [270, 282]), ("SCO", [275, 281, 600]), ("SCO", [283, 278]),
        ("NED", [300, 290]), ("NED", [295, 294, 307]), ("NED", [292, 286]), ("NED", [602, 298]),
        ("POR", [338, 330]), ("TUR", [373, 374]), ("TUR", [375, 376]), ("BRA", [380, 381]), ("ARG", [350, 351]), ("GRE", [429, 421]), ("BEL", [424, 425]),
    ];

    /// <summary>Data ids that licensed clubs bear elsewhere; an invented club must not take over their colours.</summary>
    private static readonly HashSet<int> Licensed =
    [
        385, 386, 390, 391, 392, 393, 395, 398, 399, 400, 401, 402, 403, 404, 405, 406, 411, 414, 417, 418, 419, 481, 482, 483, 750, 792, 793,
        1109, 1122, 1123, 1512, 1513, 1657, 1751, 1753, 2968,
    ];

    public static void DealDataIds(WorldSource world, Chance chance)
    {
        foreach (var (country, dataIds) in Feuds)
        {
            var free = world.Clubs.Where(c => c.Country.Code == country && c.DataId == 0 && c.League.Division <= 2).OrderByDescending(c => c.ElevenSum).ToList();
            var group = free.Take(1).Concat(free.Skip(1).OrderBy(c => Miles(c, free[0])).Take(dataIds.Length - 1)).ToList();
            for (int i = 0; i < group.Count; i++)
                group[i].DataId = dataIds[i];
            // The first of the group is everybody's rival; a swap keeps ids and data ids apart.
            if (group.Exists(c => c.DataId == c.Id))
                (group[0].DataId, group[1].DataId) = (group[1].DataId, group[0].DataId);
        }
        var known = Feuds.SelectMany(f => f.DataIds).ToHashSet();
        var ids = Enumerable.Range(1000, 3200).Where(id => !Licensed.Contains(id) && !known.Contains(id)).ToList();
        chance.Shuffle(ids);
        int next = 0;
        foreach (var club in world.Clubs.Where(c => c.DataId == 0))
        {
            if (ids[next] == club.Id)
                next++;
            club.DataId = ids[next++];
        }
    }

    /// <summary>Neighbours of like standing are rivals; a club has one or two.</summary>
    public static void Run(WorldSource world)
    {
        foreach (var country in world.Clubs.GroupBy(c => c.Country))
        {
            var clubs = country.ToList();
            foreach (var club in clubs)
            {
                var near = clubs.Where(c => c != club && !c.Rivals.Contains(club) && !club.Rivals.Contains(c))
                    .OrderBy(c => Miles(c, club) + Math.Abs(c.Rating - club.Rating) * 25 + c.Rivals.Count * 60).FirstOrDefault();
                if (near == null || club.Rivals.Count >= 2 || world.Clubs.Sum(c => c.Rivals.Count) >= 1240)
                    continue;
                club.Rivals.Add(near);
                near.Rivals.Add(club);
            }
        }
    }

    private static double Miles(SourceClub one, SourceClub other)
    {
        double north = (one.Town.Latitude - other.Town.Latitude) * 69, east = (one.Town.Longitude - other.Town.Longitude) * 45;
        return Math.Sqrt(north * north + east * east);
    }
}
