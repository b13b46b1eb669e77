namespace Zor.World;

/// <summary>
/// Builds each club's ground piece by piece, so that the seats are exactly those of the pieces, grounds for national sides without one, and
/// large ones for tournaments.
/// </summary>
public static class StadiumDraw
{
    /// <summary>Seats of a corner, a goal end and a side stand by level. A ring of level 8 holds 128,000.</summary>
    // csharpier-ignore
    public static readonly int[][] Capacities =
    [
        [0, 0, 0], [310, 720, 1240], [930, 1640, 2650], [1890, 2930, 4480], [3320, 4710, 6870],
        [5180, 7040, 9820], [7460, 9790, 13350], [10150, 12880, 17500], [13000, 16000, 22000],
    ];

    /// <summary>Ids that the game keeps for grounds of its own.</summary>
    private static readonly int[] Reserved = [StadiumData.ClubWorldCupStadiumOne, StadiumData.ClubWorldCupStadiumTwo];

    /// <summary>The fewest fans that any club has.</summary>
    public const int LeastFans = 1300;

    /// <summary>The most fans that a club has for each seat.</summary>
    public const double MostWanted = 1.2;

    /// <summary>How many seats a ground needs for a tournament of national teams.</summary>
    public const int LeastOfTournament = 40000;

    /// <summary>The size of an average town, in thousands of people.</summary>
    private const double MiddlingTown = 60;

    /// <summary>From this reputation on, a club's fans do not depend on the size of its town.</summary>
    private const double KnownClub = 12;

    public static void Run(WorldSource world)
    {
        var chance = world.Chance("stadiums");
        var layouts = Layouts();
        foreach (var club in world.Clubs)
        {
            double pull = Math.Sqrt(club.Town.Size) / 45;
            double wanted = 1500 + club.Reputation * club.Reputation * (95 + 45 * Math.Min(pull, 1.6)) * chance.Between(0.75, 1.25);
            if (club.League.Division == 1)
                wanted += 4000;
            wanted += Math.Max(0, club.Reputation - 17) * 7000;
            wanted = Math.Min(wanted, 98000);
            int index = FirstFrom(wanted) + chance.Between(-12, 12);
            // There are few small layouts, and the twelfth next may be twice as large, so the choice stays near the wanted size.
            var (seats, levels) = layouts[Math.Clamp(index, FirstFrom(wanted * 0.8), FirstFrom(wanted * 1.25))];
            int roofs = Math.Min(8, (int)(chance.Fraction() * 4) + club.Reputation / 3);
            club.Stadium = new SourceStadium
            {
                Country = club.Country,
                Town = club.Town.Name,
                Seats = seats,
                Levels = levels,
                Latitude = club.Town.Latitude,
                Longitude = club.Town.Longitude,
                Roofs = RoofsOf(levels, roofs),
            };
            double wish = Math.Min((0.5 + club.Reputation * 0.028 + chance.Bell() * 0.06) * PullOfTown(club), MostWanted);
            club.Fans = Math.Max((int)(seats * wish), LeastFans);
            world.Stadiums.Add(club.Stadium);
        }
        var homes = world.Stadiums.Select(s => s.Country).ToHashSet();
        foreach (string code in world.Tuning.NationalTeams)
        {
            var country = world.CountryByCode[code];
            int seats = 25000 + country.Economy * 7000 + chance.Between(0, 140) * 50;
            if (homes.Add(country))
                world.Stadiums.Add(
                    new()
                    {
                        Country = country,
                        Seats = seats,
                        Latitude = country.Latitude,
                        Longitude = country.Longitude,
                    }
                );
        }
        DealIds(world, chance);
        BuildForTournaments(world);

        int FirstFrom(double size) => layouts.FindIndex(layout => layout.Seats >= size) is >= 0 and var found ? found : layouts.Count - 1;
    }

    /// <summary>
    /// Gives each country that can be host the large grounds which its clubs lack. They come last, so that all others keep their ids.
    /// </summary>
    private static void BuildForTournaments(WorldSource world)
    {
        var chance = world.Chance("tournament grounds");
        int id = world.Stadiums.Max(s => s.Id),
            dataId = world.Stadiums.Max(s => s.DataId);
        foreach (string code in world.Tournaments.Where(t => t.FirstYear != null).SelectMany(t => t.HostCodes).Distinct())
        {
            int missing = Competition.GroundsOfHost - world.Stadiums.Count(s => s.Country.Code == code && s.Seats >= LeastOfTournament);
            var towns = world.ClubStyles.GetValueOrDefault(code)?.Towns ?? [];
            foreach (var town in towns.OrderByDescending(t => t.Size).Take(missing))
                world.Stadiums.Add(
                    new()
                    {
                        Id = ++id,
                        DataId = ++dataId,
                        Country = world.CountryByCode[code],
                        Town = town.Name,
                        Seats = LeastOfTournament + chance.Between(0, 500) * 50,
                        Latitude = town.Latitude,
                        Longitude = town.Longitude,
                    }
                );
        }
    }

    /// <summary>Which pieces have a roof. At least the two sides do, because new pieces only get one when enough others have one.</summary>
    private static int[] RoofsOf(int[] levels, int roofs)
    {
        int[] covered = [.. levels.Select((level, i) => level > 1 && (i * 3 + 1) % 8 < roofs ? 1 : 0)];
        if (covered.Where((roof, i) => i % 2 == 0 && roof == 1).Count() < Stadium.RoofsOfACoveredGround)
            covered[0] = covered[4] = 1;
        return covered;
    }

    /// <summary>
    /// How the size of its town changes a club's number of fans. People come to a great club from everywhere; a small one depends on its
    /// town.
    /// </summary>
    private static double PullOfTown(SourceClub club) =>
        Math.Pow(club.Town.Size / MiddlingTown, 0.9 * Math.Max(0, 1 - club.Reputation / KnownClub));

    /// <summary>Every shape that a ground may have, by its seats: two like sides, two like ends, corners closed or open.</summary>
    private static List<(int Seats, int[] Levels)> Layouts()
    {
        var shapes = new List<(int, int[])>();
        for (int north = 1; north <= 8; north++)
        for (int south = Math.Max(1, north - 2); south <= north; south++)
        for (int east = Math.Max(0, north - 3); east <= north; east++)
        for (int west = Math.Max(0, east - 2); west <= east; west++)
        for (int corners = 0; corners < 16; corners++)
        {
            int[] levels = [north, 0, east, 0, south, 0, west, 0];
            bool sound = true;
            for (int i = 0; i < 4; i++)
                if ((corners & 1 << i) != 0)
                {
                    int level = Math.Min(levels[i * 2], levels[(i * 2 + 2) % 8]);
                    sound &= level >= 2;
                    levels[i * 2 + 1] = level;
                }
            if (sound)
                shapes.Add((SeatsOf(levels), levels));
        }
        return [.. shapes.OrderBy(s => s.Item1)];
    }

    public static int SeatsOf(IReadOnlyList<int> levels)
    {
        int seats = 0;
        for (int i = 0; i < 8; i++)
            seats += Capacities[levels[i]][
                i % 2 == 1 ? 0
                : i % 4 == 2 ? 1
                : 2
            ];
        return seats;
    }

    private static void DealIds(WorldSource world, Chance chance)
    {
        var ids = Enumerable.Range(1, world.Stadiums.Count + Reserved.Length).Where(id => !Reserved.Contains(id)).ToList();
        var dataIds = Enumerable.Range(3001, world.Stadiums.Count).ToList();
        chance.Shuffle(ids);
        chance.Shuffle(dataIds);
        for (int i = 0; i < world.Stadiums.Count; i++)
            (world.Stadiums[i].Id, world.Stadiums[i].DataId) = (ids[i], dataIds[i]);
    }
}
