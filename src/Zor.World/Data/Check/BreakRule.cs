namespace Zor.World;

/// <summary>Club football pauses six times a season and at no other time, so that national teams meet while nobody misses a match.</summary>
public sealed class BreakRule() : Rule(GenericFixtureTemplate.BaseFolder)
{
    private const int Breaks = 6,
        Friendlies = 3,
        DaysOfBreak = 5;

    /// <summary>
    /// A midweek day of the model season that falls near Christmas. It and the day before must both have matches: those of Christmas Day
    /// move to the 26th, and one match day alone would leave a gap.
    /// </summary>
    private static readonly DateTime Christmas = new(2022, 12, 21);

    protected override void Test(Game game)
    {
        var book = new CalendarBook(game);
        foreach (var region in CalendarRegion.All)
        {
            TestModel(book, region);
            foreach (var season in FriendlyDates.Of(book, region))
            {
                Expect(
                    season.Days.Count == Friendlies,
                    $"{region.Name} {season.Year}",
                    $"has {season.Days.Count} days for friendlies of national teams and not {Friendlies}"
                );
                Expect(
                    season.Touched == 0,
                    $"{region.Name} {season.Year}",
                    $"has friendlies that take players out of {season.Touched} match days of clubs"
                );
            }
        }
    }

    private void TestModel(CalendarBook book, CalendarRegion region)
    {
        var leagueDays = book.TemplatesOf(region)
            .SelectMany(pair => pair.Value.Fixtures)
            .Select(fixture => fixture.Date)
            .Distinct()
            .Select(TemplateDate.Parse)
            .ToHashSet();
        if (leagueDays.Count == 0)
            return;
        var all = book.TemplatesOf(region)
            .Select(pair => (int)pair.Key.AssociationID)
            .Distinct()
            .SelectMany(association => book.CupDays(association).Concat(book.ContinentalDays(region, association)))
            .Select(day => day.Day)
            .Concat(leagueDays)
            .ToHashSet();
        DateTime first = leagueDays.Min(),
            last = leagueDays.Max();
        int breaks = 0;
        for (var thursday = first.AddDays((DayOfWeek.Thursday - first.DayOfWeek + 7) % 7); thursday < last; thursday = thursday.AddDays(7))
        {
            if (Enumerable.Range(0, DaysOfBreak).All(day => !all.Contains(thursday.AddDays(day))))
                breaks++;
            else
                Expect(
                    leagueDays.Contains(thursday.AddDays(-1)) || leagueDays.Contains(thursday.AddDays(-2)),
                    region.Name,
                    $"has no league round in the middle of the week of {thursday:yyyy-MM-dd}"
                );
        }
        Expect(breaks == Breaks, region.Name, $"pauses {breaks} times from a Thursday to a Monday and not {Breaks}");
        Expect(
            region != CalendarRegion.Europe || leagueDays.Contains(Christmas) && leagueDays.Contains(Christmas.AddDays(-1)),
            region.Name,
            $"does not play on both days in the middle of the week before Christmas"
        );
    }
}
