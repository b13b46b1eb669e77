namespace Zor.World;

/// <summary>Deals the days of a calendar out to its leagues, so that in every week somebody plays on the weekend and in its middle.</summary>
public sealed class MatchdayPlan(SourceCalendar calendar)
{
    /// <summary>Clubs need so many days from match to match.</summary>
    public const int Rest = 3;

    private const int Week = 7,
        LongestPause = 4;

    /// <summary>How many leagues already play on a midweek day.</summary>
    private readonly Dictionary<DateTime, int> load = [];

    /// <summary>Saturdays of weekends on which somebody plays.</summary>
    private readonly HashSet<DateTime> played = [];

    /// <summary>
    /// The days of each round, one or two. Nobody plays on a day that is taken or in the middle of a week with a cup round;
    /// weeks with continental matches are left to those who have none.
    /// </summary>
    public List<DateTime[]> DaysFor(
        string country,
        int rounds,
        DateTime last,
        IReadOnlySet<DateTime> taken,
        IReadOnlySet<DateTime> cupDays,
        IReadOnlySet<DateTime> continentalDays
    )
    {
        var weekends = Weekends(last, taken);
        var candidates = Midweeks(last, taken)
            .Where(day => !taken.Contains(day) && !IsNear(cupDays, day))
            .Where(day => !calendar.RestAtChristmas.Contains(country) || !SourceCalendar.IsAtChristmas(day))
            .ToList();
        bool playsAtChristmas = calendar.PlayAtChristmas.Contains(country);
        bool hasRoom = rounds <= weekends.Count;
        var midweeks = new List<DateTime>();
        while (rounds - midweeks.Count > Open().Count || midweeks.Count < calendar.Midweeks)
        {
            if (candidates.Count == 0)
                throw new WorldSourceException([
                    $"calendars: {rounds} rounds do not fit between {TemplateDate.ToText(calendar.First)} and {TemplateDate.ToText(last)}",
                ]);
            var best = candidates.MinBy(day => (playsAtChristmas && SourceCalendar.IsAtChristmas(day) ? 0 : 1, CostOf(day)));
            midweeks.Add(best);
            candidates.RemoveAll(day => Math.Abs((day - best).Days) < Rest);
            load[best] = load.GetValueOrDefault(best) + 1;
        }
        var chosen = Open();
        LeaveOut(chosen, chosen.Count + midweeks.Count - rounds);
        played.UnionWith(chosen.Select(SaturdayOf));
        return [.. chosen.Concat(midweeks.Select(day => new[] { day })).OrderBy(days => days[0])];

        List<DateTime[]> Open() =>
            [
                .. weekends
                    .Select(days => days.Where(day => midweeks.TrueForAll(other => HasRest(day, other))).ToArray())
                    .Where(days => days.Length > 0),
            ];

        double CostOf(DateTime day)
        {
            // A week in which nobody plays comes before everything else, unless the weekend is free too.
            double cost =
                load.TryGetValue(day, out int leagues) ? leagues * 3
                : calendar.IsInWindow(day.AddDays(1)) ? 0
                : -10;
            // No league bears all the weeks in which its best clubs travel.
            if (IsNear(continentalDays, day))
                cost += 4 + 3 * midweeks.Count(other => IsNear(continentalDays, other));
            // Whoever rests does so for whole weeks.
            if (hasRoom && Math.Abs((day - calendar.Pause).Days) < LongestPause * Week / 2 + Rest)
                cost += 8;
            // Days around Christmas can cost a weekend, which only a league with room can spare.
            if (!hasRoom && weekends.Exists(days => !days.Any(weekendDay => HasRest(weekendDay, day))))
                cost += 100;
            return cost + midweeks.Sum(other => 20.0 / Math.Abs((day - other).Days));
        }
    }

    private static DateTime SaturdayOf(DateTime[] days) => days[0].DayOfWeek == DayOfWeek.Sunday ? days[0].AddDays(-1) : days[0];

    private static bool IsNear(IReadOnlySet<DateTime> days, DateTime day) =>
        days.Contains(day.AddDays(-1)) || days.Contains(day) || days.Contains(day.AddDays(1));

    private bool HasRest(DateTime day, DateTime other) =>
        Math.Abs((day - other).Days) > Week || calendar.Region.FewestDaysBetween(day, other) >= Rest;

    /// <summary>Saturdays and Sundays; the last round is played on one day, so that nobody knows how his rivals have done.</summary>
    private List<DateTime[]> Weekends(DateTime last, IReadOnlySet<DateTime> taken)
    {
        var weekends = new List<DateTime[]>();
        for (var saturday = calendar.First; saturday <= last; saturday = saturday.AddDays(Week))
            if (!calendar.IsInWindow(saturday))
                weekends.Add([.. new[] { saturday, saturday.AddDays(1) }.Where(day => day <= last && !taken.Contains(day))]);
        weekends.RemoveAll(days => days.Length == 0);
        return weekends;
    }

    /// <summary>Wednesdays, or Tuesdays before a Thursday with other matches, so that nobody plays on two days running.</summary>
    private IEnumerable<DateTime> Midweeks(DateTime last, IReadOnlySet<DateTime> taken)
    {
        for (var wednesday = calendar.First.AddDays(4); wednesday < last; wednesday = wednesday.AddDays(Week))
            yield return taken.Contains(wednesday.AddDays(1)) && !taken.Contains(wednesday.AddDays(-1)) ? wednesday.AddDays(-1) : wednesday;
        foreach (var day in calendar.MoreMidweeks.Where(day => day < last))
            yield return day;
    }

    /// <summary>Drops weekends on which others play: a pause of some weeks first, then single ones spread over the season. First and last stay.</summary>
    private void LeaveOut(List<DateTime[]> weekends, int count)
    {
        int pause = Math.Min(count, LongestPause);
        foreach (
            var days in weekends
                .OrderBy(days => played.Contains(SaturdayOf(days)) ? 0 : 1)
                .ThenBy(days => Math.Abs((SaturdayOf(days) - calendar.Pause).Days))
                .Take(pause)
                .ToList()
        )
            weekends.Remove(days);
        int spread = count - pause;
        for (int i = spread; i > 0; i--)
        {
            int at = i * weekends.Count / (spread + 1);
            // The pause is long enough as it is.
            while (Math.Abs((SaturdayOf(weekends[at]) - calendar.Pause).Days) < (LongestPause + 1) * Week)
                at++;
            weekends.RemoveAt(at);
        }
    }
}
