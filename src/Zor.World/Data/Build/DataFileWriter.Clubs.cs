namespace Zor.World;

public sealed partial class DataFileWriter
{
    private static List<string> Leagues(WorldSource world) =>
        [
            .. world.PlayedLeagues.SelectMany(league =>
                new[] { Header(world, league), Row(ListOrder.Of(world, league).Select(c => c.Id)), Honours(league.Honours), "0", "0" }
            ),
        ];

    private static List<string> UnplayedLeagues(WorldSource world) =>
        [
            .. world
                .Leagues.Where(l => !l.Played)
                .SelectMany(league => new[] { Row(league.Members.Select(c => c.Id)), Header(world, league) }),
        ];

    private static string Header(WorldSource world, SourceLeague league)
    {
        var country = world.CountryByCode[league.Country];
        var (start, end) = country.Continent switch
        {
            1 or 5 => (7, 6),
            2 or 3 => (1, 11),
            _ => (3, 10),
        };
        var (fromMonth, fromDay, toMonth, toDay) = country.Continent switch
        {
            1 or 5 => (7, 1, 8, 31),
            2 or 3 => (1, 1, 2, 28),
            _ => (2, 1, 3, 31),
        };
        int Places(int competition, bool direct)
        {
            if (league.Division != 1)
                return 0;
            var entry = world.Competitions.First(c => c.Id == competition);
            int byPlace = (direct ? entry.Direct : entry.Qualifying).Values.Count(codes =>
                codes.Contains(league.Country, StringComparison.Ordinal)
            );
            return byPlace + (direct ? entry.Places.GetValueOrDefault(league.Country) : 0);
        }

        var (first, second) = country.Continent switch
        {
            1 => (0, 1),
            2 => (2, 4),
            3 => (6, 6),
            _ => (3, 3),
        };
        return Row(
            league.Id,
            0,
            0,
            country.Id,
            league.Division,
            league.Promoted,
            league.Relegated,
            league.Meetings,
            league.PlayoffRelegated,
            league.PlayoffPromoted,
            league.Clubs,
            start,
            end,
            0,
            0,
            0,
            0,
            0,
            0,
            fromMonth,
            fromDay,
            toMonth,
            toDay,
            0,
            0,
            0,
            0,
            0,
            0,
            Places(first, true),
            Places(first, false),
            first == second ? 0 : Places(second, true),
            first == second ? 0 : Places(second, false),
            league.Foreigners
        );
    }

    private static List<string> Clubs(WorldSource world) =>
        world.Clubs.ConvertAll(club =>
        {
            var best = club
                .Players.Where(p => p.LoanClub == null)
                .OrderByDescending(p => p.Rating)
                .ThenByDescending(p => p.Potential)
                .ToList();
            // The captain is the oldest of the eleven best, but above 32 years age no longer counts.
            var captains = best.Take(11).OrderByDescending(p => Math.Min(p.Age, 32)).ToList();
            return Row(
                club.Id,
                0,
                club.Country.Id,
                club.Stadium.Id,
                club.Founded,
                club.Reputation,
                club.Conference,
                club.Fans,
                club.Home.First,
                club.Home.Second,
                club.Away.First,
                club.Away.Second,
                club.Home.Design,
                club.Away.Design,
                "",
                "",
                0,
                0,
                club.DataId,
                club.Formation,
                club.Tackling,
                club.Mentality,
                club.Passing,
                club.Attacking,
                club.Tempo,
                club.Pressing,
                captains[0].Id,
                captains[1].Id,
                club.Coefficient,
                0,
                (int)Math.Round(club.Rating),
                best[0].Id,
                best[1].Id,
                best[2].Id,
                0
            );
        });

    private static List<string> Stadiums(WorldSource world) =>
        [.. world.Stadiums.OrderBy(s => s.Id).Select(s => Row(s.Id, 0, s.Seats, 0, s.Latitude, s.Longitude, s.Country.Id, s.DataId))];

    private static List<string> Rivalries(WorldSource world) =>
        [.. world.Clubs.SelectMany(club => club.Rivals.Where(rival => rival.Id > club.Id).Select(rival => Row(club.Id, rival.Id)))];
}
