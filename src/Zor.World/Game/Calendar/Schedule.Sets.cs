namespace Zor.World;

/// <remarks>The days and hours of the calendar.</remarks>
public partial class Schedule
{
    /// <summary>The matches of exactly that hour. Where there are none, null or a new, empty set.</summary>
    public FixtureSet? getFixtureSetForDate(DateTime time, bool createFixtureSet)
    {
        int place = FirstSetFrom(time);
        if (place < schedule.Count() && schedule[place].Date == time)
            return schedule[place];
        if (!createFixtureSet)
            return null;
        var set = new FixtureSet { Date = time };
        schedule.Insert(place, set);
        return set;
    }

    public List<FixtureSet> getFixtureSetsForDateDay(DateTime time) => SetsBetween(time.Date, time.Date.AddDays(1).AddTicks(-1)).ToList();

    /// <summary>A list with the first set of the range only, or an empty list.</summary>
    public List<FixtureSet> GetFixtureSetsInDateRange(DateTime startDate, DateTime endDate) =>
        SetsBetween(startDate, endDate).Take(1).ToList();

    /// <summary>The place of the set that the fixtures page shows first; 0 when nothing is left to play.</summary>
    public int GetUnplayedScheduleIndex() =>
        Math.Max(schedule.List.FindIndex(set => set.Fixtures.Exists(fixture => !fixture.IsPlayed && IsFixtureForDisplay(fixture))), 0);

    /// <summary>The place of the set that the results page shows first; 0 when nothing was played.</summary>
    public int GetPlayedScheduleIndex()
    {
        var now = Game.GetInstance().CurrentDate;
        return Math.Max(
            schedule.List.FindLastIndex(set =>
                set.Date <= now && set.Fixtures.Exists(fixture => fixture.IsPlayed && IsFixtureForDisplay(fixture))
            ),
            0
        );
    }

    private IEnumerable<FixtureSet> SetsBetween(DateTime from, DateTime to)
    {
        for (int i = FirstSetFrom(from); i < schedule.Count() && schedule[i].Date <= to; i++)
            yield return schedule[i];
    }

    private int FirstSetFrom(DateTime time) => schedule.FirstFrom(time);
}
