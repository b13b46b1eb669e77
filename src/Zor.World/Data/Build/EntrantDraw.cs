namespace Zor.World;

/// <summary>Finds the clubs of the continental competitions' first season from last season's league tables.</summary>
public static class EntrantDraw
{
    public static void Run(WorldSource world)
    {
        var tables = world.PlayedLeagues.Where(l => l.Division == 1).ToDictionary(l => l.Country, l => l.Members);
        var placed = new HashSet<SourceClub>();
        foreach (var competition in world.Competitions.Where(c => c.Direct.Count > 0))
        {
            competition.DirectClubs.AddRange(FromPlaces(competition.Direct));
            competition.QualifyingClubs.AddRange(FromPlaces(competition.Qualifying));
        }
        // Title holders whose league already sends them leave a place free, which the best remaining clubs get.
        FillUp(Competition(0), 26, ["ROM", "TUR"]);
        FillUp(Competition(1), 20, ["ENG"]);
        Competition(9).Honours[^1] = Competition(9).Honours[^1] with { Club = Competition(1).DirectClubs[^1] };

        foreach (var competition in world.Competitions.Where(c => c.Places.Count > 0))
        {
            if (competition.Id == 2)
                foreach (int holder in new[] { 2, 4 })
                    Place(competition, Competition(holder).Honours[^1].Club);
            foreach (var (code, count) in competition.Places)
            foreach (var club in tables[code].Where(c => !placed.Contains(c)).Take(count).ToList())
                Place(competition, club);
        }
        Competition(5).DirectClubs.AddRange([Competition(0).Honours[^1].Club, Competition(1).Honours[^1].Club]);
        Competition(7).DirectClubs.AddRange(new[] { 0, 6, 2, 3 }.Select(id => Competition(id).Honours[^1].Club));

        var grounds = world.Clubs.Select(c => c.Stadium).OrderByDescending(s => s.Seats).ToList();
        foreach (var competition in world.Competitions.Where(c => c.HasFinalStadiums))
        {
            var hosts = world
                .Clubs.Where(c => c.League.Played && competition.Continents.Contains(c.Country.Continent))
                .Where(c => competition.Places.Count == 0 || competition.Places.ContainsKey(c.Country.Code))
                .GroupBy(c => c.Country)
                .Select(g => g.MaxBy(c => c.Stadium.Seats)!.Stadium)
                .OrderByDescending(s => s.Seats)
                .ToList();
            while (hosts.Count < 5)
                hosts.Add(grounds.First(s => hosts.Exists(h => h.Country == s.Country) && !hosts.Contains(s)));
            competition.FinalStadiums.AddRange(hosts.Take(5));
        }

        SourceCompetition Competition(int id) => world.Competitions.First(c => c.Id == id);

        void Place(SourceCompetition competition, SourceClub club)
        {
            if (placed.Add(club))
                competition.DirectClubs.Add(club);
        }

        List<SourceClub> FromPlaces(Dictionary<string, string> places)
        {
            var clubs = new List<SourceClub>();
            foreach (var (place, codes) in places)
            foreach (string code in codes.Split(' '))
            {
                var club = tables[code][int.Parse(place, System.Globalization.CultureInfo.InvariantCulture) - 1];
                placed.Add(club);
                clubs.Add(club);
            }
            return clubs;
        }

        void FillUp(SourceCompetition competition, int count, string[] codes)
        {
            for (int i = 0; competition.DirectClubs.Count < count; i++)
                Place(competition, tables[codes[i % codes.Length]].First(c => !placed.Contains(c)));
        }
    }
}
