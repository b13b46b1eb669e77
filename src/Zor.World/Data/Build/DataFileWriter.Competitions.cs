namespace Zor.World;

public sealed partial class DataFileWriter
{
    private static List<string> Countries(WorldSource world) =>
        world.Countries.ConvertAll(c =>
            Row(
                c.Id,
                c.Name,
                c.Id,
                c.Nationality,
                c.Continent,
                c.Economy,
                c.Latitude,
                c.Longitude,
                0,
                0,
                0,
                0,
                0,
                0,
                c.Colour,
                0,
                0,
                0,
                0,
                0,
                c.Code,
                0
            )
        );

    private static List<string> InternationalCups() => [.. InternationalHonoursDraw.Cups.Select(c => Row(c.Id, c.Name, 0))];

    private static List<string> InternationalHonours(WorldSource world) =>
        [.. InternationalHonoursDraw.Winners(world).Select(w => Row(w.Cup, w.Country.Id, w.Year, 0))];

    private static List<string> Competitions(WorldSource world) =>
        [
            .. world.Competitions.SelectMany(c =>
            {
                var places = c
                    .Direct.Values.Concat(c.Qualifying.Values)
                    .SelectMany(codes => codes.Split(' '))
                    .Concat(c.Places.SelectMany(p => Enumerable.Repeat(p.Key, p.Value)))
                    .CountBy(code => code)
                    .Concat(c.Others.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(code => KeyValuePair.Create(code, 0)))
                    .Select(p => (world.CountryByCode[p.Key].Id, Count: p.Value));
                // The second competition's numbers are lowered by one when they are loaded, and once more when they are shown.
                int more = c.Id == 1 ? 2 : 0;
                return new[]
                {
                    Row([c.Id, c.Name, c.Clubs, c.Groups, "", .. places.SelectMany(p => new object[] { p.Id, p.Count + more })]),
                    // The title entered last counts as the holder's, and the loader reads from the end.
                    Honours(c.Honours.AsEnumerable().Reverse()),
                };
            }),
        ];

    private static List<string> Entrants(WorldSource world) =>
        [
            .. world.Competitions.SelectMany(c =>
                c.QualifyingClubs.Select(club => Row(c.Id, club.Id, 0)).Concat(c.DirectClubs.Select(club => Row(c.Id, club.Id, 2)))
            ),
        ];

    private static List<string> FinalStadiums(WorldSource world) =>
        [.. world.Competitions.SelectMany(c => c.FinalStadiums.Select(s => Row(c.Id, s.Id)))];

    private static List<string> Cups(WorldSource world) =>
        [
            .. world
                .Cups.OrderBy(c => c.Order)
                .SelectMany(c =>
                    new[] { Row(c.Country, c.Name, "", c.Id, c.IsSuperCup ? 1 : 0, c.Order), Honours(c.Honours.AsEnumerable().Reverse()) }
                ),
        ];

    private static List<string> CupWinners(WorldSource world) => world.Cups.ConvertAll(c => Row(c.Id, c.Honours[^1].Club.Id));

    private static List<string> SuperCupEntrants(WorldSource world) =>
        [.. world.Cups.SelectMany(c => c.Entrants.Select(club => Row(c.Id, club.Id)))];
}
