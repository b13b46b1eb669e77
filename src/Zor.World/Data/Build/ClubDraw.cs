namespace Zor.World;

/// <summary>Draws the clubs of each country: town, strength, league, name, age and standing.</summary>
public static class ClubDraw
{
    public static void Run(WorldSource world)
    {
        foreach (var leagues in world.Leagues.GroupBy(l => l.Country))
            DrawCountry(world, leagues.Key, leagues.OrderBy(l => l.Division).ToList());
        DealIds(world);
    }

    private static void DrawCountry(WorldSource world, string code, List<SourceLeague> leagues)
    {
        var chance = world.Chance("clubs " + code);
        var country = world.CountryByCode[code];
        var style = world.ClubStyles[code];
        var seats = DealTowns(style.Towns, leagues.Sum(l => l.Clubs));
        var order = seats
            .Select(s => (s.Town, Weight: Math.Sqrt(s.Town.Size / (double)(s.Place + 1)) * chance.Between(0.55, 1.45)))
            .OrderByDescending(s => s.Weight)
            .ToList();
        var names = new ClubNamer(world.Guard, style, chance);
        int next = 0;
        foreach (var league in leagues)
        {
            var sums = new HashSet<int>();
            double spread = chance.Between(6.6, 9.2);
            for (int place = 0; place < league.Clubs; place++)
            {
                double rating = RatingOf(league, place, spread);
                if (league.Rating == world.Leagues.Max(l => l.Rating) && place == 0 && code == "ESP")
                    rating = world.Tuning.BestClub;
                int sum = Math.Max((int)Math.Round(rating * 11), 62 * 11);
                while (!sums.Add(sum))
                    sum++;
                var town = order[next++].Town;
                var club = new SourceClub
                {
                    Country = country,
                    League = league,
                    Town = town,
                    ElevenSum = sum,
                };
                (club.Name, club.ShortName) = names.Next(town);
                Dress(world, club, chance);
                league.Members.Add(club);
                world.Clubs.Add(club);
            }
            if (league.Id == ChosenLeague.ConferenceLeague)
                SplitByLongitude(league);
        }
    }

    /// <summary>
    /// Deals the clubs out to the towns. Each town gets one before any gets two; then the larger towns get more. The number says which club
    /// of its town it is.
    /// </summary>
    private static List<(SourceTown Town, int Place)> DealTowns(List<SourceTown> towns, int clubs)
    {
        var seats = towns.OrderByDescending(t => t.Size).Take(clubs).Select(t => (Town: t, Place: 0)).ToList();
        var count = seats.ToDictionary(s => s.Town, _ => 1);
        while (seats.Count < clubs)
        {
            var town = towns.MaxBy(t => t.Size / (double)(count[t] * count[t]))!;
            seats.Add((town, count[town]++));
        }
        return seats;
    }

    /// <summary>A league's best clubs stand out a little more than its worst fall behind.</summary>
    private static double RatingOf(SourceLeague league, int place, double spread)
    {
        double from = 1 - place / (double)(league.Clubs - 1);
        return league.Rating + spread * (0.6 * from + 0.4 * from * from - 0.433);
    }

    private static void Dress(WorldSource world, SourceClub club, Chance chance)
    {
        double rating = club.Rating;
        club.Reputation = Math.Clamp((int)Math.Round(1 + (rating - 62) * 19 / 31.0 + chance.Between(-0.6, 0.6)), 1, 20);
        club.Coefficient = Math.Clamp((int)Math.Round((rating - 60) * 2.8), 1, 99);
        int earliest = (club.Country.Code, club.Country.Continent) switch
        {
            ("ENG" or "SCO", _) => 1868,
            (_, 1) => 1893,
            (_, 2) => 1898,
            ("MEX", _) => 1905,
            ("USA", _) => 1968,
            _ => 1940,
        };
        club.Founded = Math.Max(earliest, club.Town.Since) + (int)((chance.Fraction() + chance.Fraction()) * 22);
        (club.Home, club.Away) = KitDraw.Next(world.Tuning.KitColours, chance);
        club.Formation = chance.PickWeighted(world.Formations.ConvertAll(f => f.Popularity));
        // A new user begins as his club always plays, and an extreme would cost him points. All others go by their opponent.
        int boldness = Math.Clamp((int)Math.Round(2 + chance.Bell() * 0.9), 1, 3);
        club.Tackling = chance.Between(2, 4);
        club.Mentality = boldness;
        club.Passing = chance.Between(0, 3);
        club.Attacking = chance.Between(0, 4);
        club.Tempo = chance.Between(0, 2);
        club.Pressing = chance.Between(0, 2);
    }

    private static void SplitByLongitude(SourceLeague league)
    {
        int east = (league.Members.Count + 1) / 2;
        foreach (var club in league.Members.OrderByDescending(c => c.Town.Longitude).Skip(east))
            club.Conference = 1;
    }

    /// <summary>
    /// Matches of one round are played alike when the ids of their clubs have the same sum. So the ids lie scattered, and of several free
    /// ids a club takes the one that makes the fewest equal sums in its league.
    /// </summary>
    private static void DealIds(WorldSource world)
    {
        var chance = world.Chance("club ids");
        var free = Enumerable.Range(1, 2099).ToList();
        var holders = world.Competitions.Where(c => c.Holder != 0).Select(c => c.Holder).ToList();
        free.RemoveAll(holders.Contains);
        var best = world.PlayedLeagues.Where(l => l.Division == 1).Select(l => l.Members[0]).OrderByDescending(c => c.ElevenSum).ToList();
        foreach (var competition in world.Competitions.Where(c => c.Holder != 0))
        {
            var club = best.First(c => c.Id == 0 && competition.Continents[0] == c.Country.Continent);
            club.Id = competition.Holder;
        }
        foreach (var league in world.Leagues.OrderByDescending(l => l.Clubs))
        {
            var ids = league.Members.Select(c => c.Id).Where(id => id != 0).ToList();
            var sums = new Dictionary<int, int>();
            foreach (var club in league.Members.Where(c => c.Id == 0))
            {
                int choice = 0,
                    fewest = int.MaxValue;
                for (int attempt = 0; attempt < 60 && fewest > 0; attempt++)
                {
                    int id = chance.Pick(free);
                    int clashes = ids.Sum(other => sums.GetValueOrDefault(other + id));
                    if (clashes < fewest)
                        (choice, fewest) = (id, clashes);
                }
                foreach (int other in ids)
                    sums[other + choice] = sums.GetValueOrDefault(other + choice) + 1;
                ids.Add(choice);
                free.Remove(choice);
                club.Id = choice;
            }
        }
        RivalDraw.DealDataIds(world, world.Chance("club data ids"));
    }
}
