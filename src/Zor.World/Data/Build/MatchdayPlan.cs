namespace Zor.World;

/// <summary>Deals the days of a calendar out to its leagues, so that each week has matches on the weekend and in its middle.</summary>
public sealed class MatchdayPlan(SourceCalendar calendar)
{
    /// <summary>How many days clubs need from one match to the next.</summary>
    public const int Rest = 3;

    private const int Week = 7,
        LongestPause = 4;

    /// <summary>How many leagues already play on a midweek day.</summary>
    private readonly Dictionary<DateTime, int> load = [];

    /// <summary>The Saturdays of all weekends with matches.</summary>
    private readonly HashSet<DateTime> played = [];

    /// <summary>
    /// The days of each round, one or two. A league does not play on a day that is taken, nor in the middle of a week with a cup round. It
    /// avoids weeks with continental matches if its clubs play in them.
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
            // A week without midweek matches comes first, unless its weekend is free too.
            double cost =
                load.TryGetValue(day, out int leagues) ? leagues * 3
                : calendar.IsInWindow(day.AddDays(1)) ? 0
                : -10;
            // The best clubs of a league travel in some weeks. No league should play in all of these.
            if (IsNear(continentalDays, day))
                cost += 4 + 3 * midweeks.Count(other => IsNear(continentalDays, other));
            // A league with free weekends pauses for whole weeks, so it avoids midweek matches in its pause.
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

    /// <summary>
    /// The Saturdays and Sundays for matches. The last round is played on one day, so that no club knows its rivals' results.
    /// </summary>
    private List<DateTime[]> Weekends(DateTime last, IReadOnlySet<DateTime> taken)
    {
        var weekends = new List<DateTime[]>();
        for (var saturday = calendar.First; saturday <= last; saturday = saturday.AddDays(Week))
            if (!calendar.IsInWindow(saturday))
                weekends.Add([.. new[] { saturday, saturday.AddDays(1) }.Where(day => day <= last && !taken.Contains(day))]);
        weekends.RemoveAll(days => days.Length == 0);
        return weekends;
    }

    /// <summary>Wednesdays, or Tuesdays before a Thursday with other matches, so that no club plays on two days running.</summary>
    private IEnumerable<DateTime> Midweeks(DateTime last, IReadOnlySet<DateTime> taken)
    {
        for (var wednesday = calendar.First.AddDays(4); wednesday < last; wednesday = wednesday.AddDays(Week))
            yield return taken.Contains(wednesday.AddDays(1)) && !taken.Contains(wednesday.AddDays(-1)) ? wednesday.AddDays(-1) : wednesday;
        foreach (var day in calendar.MoreMidweeks.Where(day => day < last))
            yield return day;
    }

    /// <summary>
    /// Drops weekends that the league does not need, if possible those on which others play: first a pause of some weeks, then single ones
    /// spread over the season. The first and the last weekend stay.
    /// </summary>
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
            // Weekends next to the pause stay, because it is long enough.
            while (Math.Abs((SaturdayOf(weekends[at]) - calendar.Pause).Days) < (LongestPause + 1) * Week)
                at++;
            weekends.RemoveAt(at);
        }
    }
}
