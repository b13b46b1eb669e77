namespace Zor.World;

/// <summary>The days on which national teams play friendlies in a season, and how many league matches go without their players.</summary>
public readonly record struct FriendlyDates(int Year, List<DateTime> Days, int Touched)
{
    /// <summary>As when a season begins: cups and continental competitions are not laid out yet.</summary>
    public static IEnumerable<FriendlyDates> Of(CalendarBook book, CalendarRegion region)
    {
        var matchdays = book.TemplatesOf(region)
            .SelectMany(pair =>
                pair.Value.Fixtures.CountBy(fixture => fixture.Date)
                    .Select(day => (League: pair.Key, Date: TemplateDate.Parse(day.Key), Matches: day.Value))
            )
            .ToList();
        for (int year = CalendarRegion.FirstSeason; year <= CalendarRegion.LastSeason; year++)
        {
            var matches = matchdays.ConvertAll(day => (Time: KickOff(day.League, region.Project(day.Date, year)), day.Matches));
            var days = InternationalFriendly.GetAutoFriendlyPossibleDates(
                [.. matches.Select(m => m.Time).Distinct().Order()],
                region.SeasonStart(year)
            );
            // Players leave their clubs the day before and come back the day after.
            yield return new(
                year,
                days,
                matches.Where(m => days.Exists(day => Math.Abs((m.Time.Date - day.Date).Days) <= 1)).Sum(m => m.Matches)
            );
        }
    }

    public static IEnumerable<string> Lines(Game game)
    {
        var book = new CalendarBook(game);
        var regions = CalendarRegion.All.Select(region => Of(book, region).ToList()).ToList();
        yield return "friendlies of national teams, and the league matches they touch";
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

    private static DateTime KickOff(LeagueData league, DateTime day) =>
        day.AddHours(
            league.Id == ChosenLeague.ConferenceLeague
                ? ChosenLeague.ConferenceKickOff
                : Schedule.GetCountryKickOffTime(league.AssociationID, day.DayOfWeek)
        );
}
