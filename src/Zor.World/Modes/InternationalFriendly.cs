namespace Zor.World;

/// <summary>Friendlies of the national teams, played where club football leaves room.</summary>
public static partial class InternationalFriendly
{
    public const int DaysBeforeFriendlyForSquadSelection = 7;

    private const int MonthsAhead = 11,
        FewestGaps = 6;

    private static readonly TimeSpan LongestPause = TimeSpan.FromDays(4);

    /// <summary>
    /// The days of the season's friendlies, from the dates on which anybody plays, in order: Fridays in the first, the middle
    /// and the last long pause. There are none when the season has too few pauses.
    /// </summary>
    public static List<DateTime> GetAutoFriendlyPossibleDates(IReadOnlyList<DateTime> matchDates, DateTime currentDate)
    {
        var limit = currentDate.AddMonths(MonthsAhead);
        var fridays = new List<DateTime>();
        for (int i = 0; i + 1 < matchDates.Count && matchDates[i] <= limit && matchDates[i + 1] <= limit; i++)
        {
            var (first, second) = (matchDates[i], matchDates[i + 1]);
            if (second - first <= LongestPause)
                continue;
            for (var day = first; day <= second; day = day.AddDays(1))
                if (day.AddDays(1) is { DayOfWeek: DayOfWeek.Friday } friday && friday > currentDate)
                {
                    fridays.Add(friday);
                    break;
                }
        }
        return fridays.Count >= FewestGaps ? [fridays[0], fridays[fridays.Count / 2], fridays[^1]] : [];
    }
}
