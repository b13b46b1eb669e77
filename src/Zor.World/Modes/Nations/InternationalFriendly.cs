namespace Zor.World;

/// <summary>Friendlies of the national teams, played where club football leaves room.</summary>
public static partial class InternationalFriendly
{
    public const int DaysBeforeFriendlyForSquadSelection = 7;

    private const int MonthsAhead = 11,
        FewestGaps = 3;

    private static readonly TimeSpan LongestPause = TimeSpan.FromDays(4);

    /// <summary>
    /// The days of the season's friendlies, from the dates on which anybody plays, in order: Fridays in the first, the middle
    /// and the last of the long pauses that leave a club all its players. There are none when the season has too few of them.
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
            // Players leave their clubs the day before and come back the day after.
            for (var day = first.AddDays(2); day.Date.AddDays(1) < second.Date; day = day.AddDays(1))
                if (day.DayOfWeek == DayOfWeek.Friday && day > currentDate)
                {
                    fridays.Add(day);
                    break;
                }
        }
        return fridays.Count >= FewestGaps ? [fridays[0], fridays[fridays.Count / 2], fridays[^1]] : [];
    }

    /// <summary>Every day on which a match is planned, including the rounds of cups that have not been drawn yet.</summary>
    private static List<DateTime> MatchDatesAhead()
    {
        var cups = Game.g_season.Cups.SelectMany(cup => cup.Turn).Select(turn => turn.Date);
        var continents = Game
            .g_competitions.Values.Where(competition => competition.IsClubMode)
            .SelectMany(competition => competition.KickOffsAhead);
        return [.. Game.g_season.Schedule.schedule.Select(set => set.Date).Concat(cups).Concat(continents).Distinct().Order()];
    }
}
