namespace Zor.World;

public sealed partial class ValidateGameState
{
    private const int HoursBetweenModes = 2;

    public void ValidateFixtures()
    {
        var sets = Game.g_season.Schedule.schedule;
        foreach (var set in sets.TakeWhile(set => set.Date < Game.CurrentDate))
        foreach (var fixture in set.Fixtures.Where(fixture => !fixture.IsPlayed))
            Fail(
                $"Unplayed {fixture.CompetitionName} fixture, on {set.Date}, offset: {fixture.dateoffset}, between {fixture.HomeClubName} and {fixture.AwayClubName}"
            );
        foreach (var day in sets.GroupBy(set => set.Date.Date))
            CheckDay(
                day.Key,
                day.SelectMany(set => set.Fixtures)
                    .Where(fixture => fixture.competitiontype != (int)CompetitionType.Friendly && fixture.TeamsInitialised)
                    .ToList()
            );
    }

    private void CheckDay(DateTime day, List<Fixture> fixtures)
    {
        var clubs = fixtures.FindAll(fixture => !fixture.IsInternationalMode);
        var countries = fixtures.FindAll(fixture => fixture.IsInternationalMode);
        foreach (short id in Doubles(clubs))
            Fail($"Fixture Clash - {Game.clubData(id)?.Name} has duplicate fixtures on {day}, {Texts(clubs, id)}");
        foreach (short id in Doubles(countries))
            Fail($"Fixture Clash - {CountryData.GetName(id)} has duplicate fixtures on {day}, {Texts(countries, id)}");
        foreach (var country in countries.Select(fixture => fixture.Time).Distinct())
        foreach (var club in clubs.Select(fixture => fixture.Time).Distinct())
        {
            if (Math.Abs(country.Hour - club.Hour) > HoursBetweenModes)
                continue;
            Fail($"International and Club Fixture Clash - InternationalTime: {country}, ClubTime: {club}");
            foreach (
                var fixture in fixtures.Where(fixture => fixture.Time == club).Concat(fixtures.Where(fixture => fixture.Time == country))
            )
                Fail(Text(fixture));
        }
    }

    /// <summary>The teams that appear more than once, in the order in which they are found.</summary>
    private static List<short> Doubles(List<Fixture> fixtures)
    {
        HashSet<short> known = [];
        return fixtures.SelectMany(fixture => fixture.TeamIDs).Where(id => !known.Add(id)).Distinct().ToList();
    }

    private static string Texts(List<Fixture> fixtures, short id) =>
        string.Concat(fixtures.Where(fixture => fixture.IsForSpecificTeam(id)).Select(Text));

    private static string Text(Fixture fixture) => $"{fixture.HomeClubName} v {fixture.AwayClubName}, {fixture.CompetitionName}, ";
}
