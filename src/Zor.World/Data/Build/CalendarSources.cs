namespace Zor.World;

/// <summary>Looks for faults in the written calendars that would keep the builder from drawing any.</summary>
public static class CalendarSources
{
    private const int MostDates = 6;

    public static IEnumerable<string> FaultsIn(WorldSource world)
    {
        foreach (var (name, calendar) in world.Calendars)
        {
            string file = $"calendars/{name}.json";
            if (calendar.Continents.Count == 0 || calendar.Continents.Exists(continent => continent is < 1 or > 6))
                yield return $"{file}: continents are numbers from 1 to 6";
            if (
                calendar.First.DayOfWeek != DayOfWeek.Saturday
                || calendar.Last.DayOfWeek != DayOfWeek.Saturday
                || calendar.First >= calendar.Last
            )
                yield return $"{file}: the season does not run from a Saturday to a later Saturday";
            foreach (var day in calendar.Windows.Where(day => day.DayOfWeek != DayOfWeek.Thursday))
                yield return $"{file}: the window of {TemplateDate.ToText(day)} does not open on a Thursday";
        }
        foreach (int continent in world.Leagues.Select(league => world.CountryByCode[league.Country].Continent).Distinct())
            if (world.Calendars.Values.Count(calendar => calendar.Continents.Contains(continent)) != 1)
                yield return $"calendars: continent {continent} has leagues and not exactly one calendar";

        foreach (var plan in world.CupPlans)
        {
            string record = $"cup-rounds.json: cup {string.Join(", ", plan.Cups)}";
            foreach (int id in plan.Cups.Where(id => !world.Cups.Exists(cup => cup.Id == id)))
                yield return $"{record}: there is no cup {id}";
            foreach (
                string date in plan
                    .Dates.SelectMany(dates => dates.Split(' '))
                    .Where(date =>
                        !DateTime.TryParseExact(date, TemplateDate.Format, CultureInfo.InvariantCulture, DateTimeStyles.None, out _)
                    )
            )
                yield return $"{record}: '{date}' is no date";
        }
        foreach (var round in world.CompetitionRounds.Where(round => round.Dates.Count is 0 or > MostDates || round.GroupSize == 1))
            yield return $"competition-rounds.json: competition {round.Competition} {round.Name} has {round.Dates.Count} dates for groups of {round.GroupSize}";
        foreach (var tournament in world.Tournaments)
        foreach (string code in tournament.HostCodes.Where(code => !world.CountryByCode.ContainsKey(code)))
            yield return $"tournaments.json: {tournament.Name} names the unknown country '{code}'";
    }
}
