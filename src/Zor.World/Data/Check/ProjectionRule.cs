/*
 * Projects the fixture templates and cup days onto the real dates of each season to come and looks
 * for clashes. For each region and year, TestSeason collects the cup and continental days of an
 * association, and TestLeague then holds each of its leagues against them. CalendarBook supplies
 * the days and CalendarRegion turns them into dates, except that continental days go through
 * Schedule. The map of taken days must be complete before the first league is tested.
 */
namespace Zor.World;

/// <summary>In no season to come has a club two matches on one day, or too little rest between two league matches.</summary>
public sealed class ProjectionRule() : Rule(GenericFixtureTemplate.BaseFolder)
{
    /// <summary>Legs of the play-offs, in days after the last round.</summary>
    private static readonly int[] PlayoffDays = [3, 7];

    protected override void Test(Game game)
    {
        var book = new CalendarBook(game);
        foreach (var region in CalendarRegion.All)
            for (int year = CalendarRegion.FirstSeason; year <= CalendarRegion.LastSeason; year++)
                TestSeason(book, region, year);
    }

    private void TestSeason(CalendarBook book, CalendarRegion region, int year)
    {
        foreach (var association in book.TemplatesOf(region).GroupBy(pair => pair.Key.AssociationID))
        {
            // Maps each taken date to the name of what is played on it. TestLeague only reads it,
            // so leagues of one association may share a day. Messages read it after TryAdd, when
            // the key is sure to exist.
            var other = new Dictionary<DateTime, string>();
            foreach (var (day, name) in book.CupDays(association.Key))
                Expect(
                    other.TryAdd(region.Project(day, year), name),
                    name,
                    $"is played on {region.Project(day, year):yyyy-MM-dd}, as is {other[region.Project(day, year)]}"
                );
            // A club is in one continental competition at a time, so these may share their days with each other.
            foreach (
                var group in book.ContinentalDays(region, association.Key)
                    .GroupBy(day => Schedule.GetFutureYearDateForContinental(day.Day, region.SeasonStart(year)), day => day.Name)
            )
                Expect(
                    other.TryAdd(group.Key, group.First()),
                    group.First(),
                    $"is played on {group.Key:yyyy-MM-dd}, as is {other[group.Key]}"
                );
            foreach (var (league, template) in association)
                TestLeague(league, template, region, year, other);
        }
    }

    private void TestLeague(
        LeagueData league,
        GenericFixtureTemplate template,
        CalendarRegion region,
        int year,
        Dictionary<DateTime, string> other
    )
    {
        // Several fixtures share a date, so each distinct date is parsed and projected once.
        var days = template
            .Fixtures.Select(fixture => fixture.Date)
            .Distinct()
            .ToDictionary(date => date, date => region.Project(TemplateDate.Parse(date), year));
        // The play-offs are counted from the date of the last fixture in the list, so the template
        // must end with its last round.
        foreach (var day in days.Values.Concat(Playoffs(league, days[template.Fixtures[^1].Date])))
            Expect(!other.TryGetValue(day, out string? name), Of(league), $"plays on {day:yyyy-MM-dd}, a day of {name}");
        // The last match day of each slot so far. This relies on fixtures in order of date: an
        // earlier day after a later one gives a negative rest and is reported.
        var latest = new Dictionary<int, DateTime>();
        foreach (var fixture in template.Fixtures)
        foreach (int slot in new[] { fixture.TeamOneOrdinal, fixture.TeamTwoOrdinal })
        {
            var day = days[fixture.Date];
            // A slot's first match has nothing before it and passes with the largest number;
            // matches on the 3rd and the 6th give a rest of 3.
            int rest = latest.TryGetValue(slot, out var before) ? (day - before).Days : int.MaxValue;
            Expect(rest >= MatchdayPlan.Rest, Of(league), $"lets slot {slot} play on {before:yyyy-MM-dd} and again on {day:yyyy-MM-dd}");
            latest[slot] = day;
        }
    }

    /// <summary>
    /// A league without play-off places yields no days. Otherwise a last round on 10 May gives 13
    /// and 17 May, and for the late league both move back by DaysLate.
    /// </summary>
    private static IEnumerable<DateTime> Playoffs(LeagueData league, DateTime last) =>
        league.NumPlayoffPromoted + league.NumPlayoffRelegated == 0
            ? []
            : PlayoffDays.Select(days => last.AddDays(days + (league.Id == ChosenLeague.LateLeague ? ChosenLeague.DaysLate : 0)));
}
