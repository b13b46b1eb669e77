namespace Zor.World;

/// <summary>Draws where players come from: mostly home, more foreigners where the money is, and enough men for every national side.</summary>
public static class NationalityDraw
{
    /// <summary>Keepers, defenders, midfielders and forwards that a country with a national side must have, with some to spare.</summary>
    private static readonly int[] Needed = [4, 11, 11, 7];

    /// <summary>By how much the share of foreigners at a club differs from that of its league.</summary>
    private const double Spread = 0.07;

    public static void Run(WorldSource world)
    {
        var chance = world.Chance("nationalities");
        foreach (var club in world.Clubs)
        {
            int foreigners = (int)Math.Round(club.Players.Count * (club.League.Foreigners / 100.0 + chance.Between(-Spread, Spread)));
            var abroad = Abroad(world, club.Country);
            var order = club.Players.ToList();
            chance.Shuffle(order);
            // Youngsters mostly come from the club's own country. Clubs buy foreigners as grown players.
            foreach (var (player, place) in order.OrderBy(p => p.Role == SquadRole.Youngster ? 1 : 0).Select((p, i) => (p, i)))
                player.Country = place < foreigners ? abroad[chance.PickWeighted(WeightsOf(abroad.Count))] : club.Country;
        }
        // Players without a club had one before, so they come from the same countries as those with a club.
        var atClubs = world.Players.FindAll(p => p.Club != null);
        foreach (var player in world.Players.Where(p => p.Club == null))
            player.Country = chance.Pick(atClubs).Country;
        CallHome(world, chance);
        Balance(world, chance);
        EmigrantDraw.Run(world, world.Chance("emigrants"));
    }

    /// <summary>Changes the nationality of players abroad whose countries have more players than their clubs can hold.</summary>
    private static void Balance(WorldSource world, Chance chance)
    {
        var balance = new HomeBalance(world);
        var count = world.Players.GroupBy(p => (p.Country, p.Line)).ToDictionary(g => g.Key, g => g.Count());
        var foreigners = world.Players.Where(p => p.Club != null && p.Country != p.Club.Country).ToList();
        chance.Shuffle(foreigners);
        foreach (var player in foreigners)
        {
            if (!balance.HasTooMany(player.Country) || count[(player.Country, player.Line)] <= Needed[player.Line])
                continue;
            var others = Abroad(world, player.Club!.Country);
            double[] room = [.. others.Select(balance.RoomIn)];
            if (room.Sum() == 0)
                continue;
            var country = others[chance.PickWeighted(room)];
            balance.Move(player.Country, country);
            count[(player.Country, player.Line)]--;
            count[(country, player.Line)] = count.GetValueOrDefault((country, player.Line)) + 1;
            player.Country = country;
        }
    }

    private static List<SourceCountry> Abroad(WorldSource world, SourceCountry country) =>
        [.. world.Tuning.Imports[country.Code].Split(' ').Where(world.Names.ContainsKey).Select(c => world.CountryByCode[c])];

    private static double[] WeightsOf(int count) => [.. Enumerable.Range(0, count).Select(i => 1.0 / (i + 2.5))];

    /// <summary>Fills national sides that lack players, by changing the nationality of foreigners whose countries have plenty.</summary>
    private static void CallHome(WorldSource world, Chance chance)
    {
        var sides = world.Tuning.NationalTeams.Select(c => world.CountryByCode[c]).ToList();
        var count = world.Players.GroupBy(p => (p.Country, p.Line)).ToDictionary(g => g.Key, g => g.Count());
        var home = world.Clubs.Select(c => c.Country).ToHashSet();
        var foreigners = world.Players.Where(p => p.Club != null && p.Country != p.Club.Country && home.Contains(p.Country)).ToList();
        // Weak players change first, so that small football countries do not get stars.
        var standing = foreigners.ToDictionary(p => p, p => p.Rating + chance.Bell() * 4);
        foreach (var side in sides)
            for (int line = 0; line < 4; line++)
            for (int have = count.GetValueOrDefault((side, line)); have < Needed[line]; have++)
            {
                var player = foreigners
                    .Where(p => p.Line == line && p.Club!.Country != side)
                    .MinBy(p => standing[p] + DistanceOf(p, side))!;
                player.Country = side;
                foreigners.Remove(player);
            }
    }

    /// <summary>
    /// How badly a player suits another country, in points of rating. Most men play on their own continent, and look like their neighbours
    /// there.
    /// </summary>
    private static double DistanceOf(SourcePlayer player, SourceCountry side) =>
        (player.Country.Continent == side.Continent ? 0 : 5) + (player.Club!.Country.Continent == side.Continent ? 0 : 5);
}
