namespace Zor.World;

/// <summary>The days on which national teams play friendlies in a season, and how many match days of clubs go without their players.</summary>
public readonly record struct FriendlyDates(int Year, List<DateTime> Days, int Touched)
{
    private const int CupKickOff = 15;

    /// <summary>Finds the days as a career does when a season begins, from leagues, cups and continental competitions.</summary>
    public static IEnumerable<FriendlyDates> Of(CalendarBook book, CalendarRegion region)
    {
        var leagues = book.TemplatesOf(region).ToList();
        var matchdays = leagues
            .SelectMany(pair =>
                pair.Value.Fixtures.Select(fixture => fixture.Date)
                    .Distinct()
                    .Select(day => (League: pair.Key, Date: TemplateDate.Parse(day)))
            )
            .ToList();
        var cups = leagues
            .Select(pair => (int)pair.Key.AssociationID)
            .Distinct()
            .SelectMany(association => book.CupDays(association).Concat(book.ContinentalDays(region, association)))
            .Select(day => day.Day)
            .Concat(leagues.SelectMany(pair => PlayoffDays(pair.Key, pair.Value)))
            .Distinct()
            .ToList();
        for (int year = CalendarRegion.FirstSeason; year <= CalendarRegion.LastSeason; year++)
        {
            var times = matchdays
                .Select(day => KickOff(day.League, region.Project(day.Date, year)))
                .Concat(cups.Select(day => region.Project(day.AddHours(CupKickOff), year)))
                .Distinct()
                .Order()
                .ToList();
            var days = InternationalFriendly.GetAutoFriendlyPossibleDates(times, region.SeasonStart(year));
            // Players leave their clubs the day before and come back the day after.
            yield return new(year, days, times.Count(time => days.Exists(day => Math.Abs((time.Date - day.Date).Days) <= 1)));
        }
    }

    public static IEnumerable<string> Lines(Game game)
    {
        var book = new CalendarBook(game);
        var regions = CalendarRegion.All.Select(region => Of(book, region).ToList()).ToList();
        yield return "friendlies of national teams, and the match days of clubs that they touch";
        yield return "season  " + string.Join("   ", CalendarRegion.All.Select(region => $"{region.Name, -27}"));
        foreach (var season in Enumerable.Range(0, regions[0].Count))
            yield return $"{regions[0][season].Year, -8}"
                + string.Join(
                    "   ",
                    regions
                        .Select(region => region[season])
                        .Select(dates =>
                            $"{string.Join(", ", dates.Days.Select(day => day.ToString("d MMM", CultureInfo.InvariantCulture))), -22} {(dates.Touched == 0 ? "none" : dates.Touched), 4}"
                        )
                );
        yield return "";
    }

    /// <summary>Two legs and a final in the days after the last round.</summary>
    private static IEnumerable<DateTime> PlayoffDays(LeagueData league, GenericFixtureTemplate season)
    {
        if (league is { NumPlayoffPromoted: 0, NumPlayoffRelegated: 0 })
            return [];
        var last = season.Fixtures.Max(fixture => TemplateDate.Parse(fixture.Date));
        return new[] { 3, 7, 11 }.Select(days => last.AddDays(days));
    }

    private static DateTime KickOff(LeagueData league, DateTime day) =>
        day.AddHours(
            league.Id == ChosenLeague.ConferenceLeague
                ? ChosenLeague.ConferenceKickOff
                : Schedule.GetCountryKickOffTime(league.AssociationID, day.DayOfWeek)
        );
}
