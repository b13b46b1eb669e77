using System.Text.RegularExpressions;

namespace Zor.World;

/// <remarks>Reads seasons that are written in plain text.</remarks>
public static partial class LeagueScheduleTools
{
    private const string Months = "JanFebMarAprMayJunJulAugSepOctNovDec";

    /// <summary>Adds the matches of a text in which each day is followed by the clubs that meet on it, a line each or two with a comma between them. All other lines are passed over.</summary>
    /// <param name="template">The season to fill. Its first date tells in which year a day lies.</param>
    /// <param name="slots">The slot of each club by its name.</param>
    public static void ReadMatches(GenericFixtureTemplate template, IEnumerable<string> lines, IReadOnlyDictionary<string, int> slots)
    {
        var first = TemplateDate.Parse(template.OriginalStartFixtureDate);
        DateTime? day = null;
        int? host = null;
        foreach (string line in lines.Select(line => line.Trim()))
        {
            if (DayOfSeason(line, first) is { } next)
            {
                day = next;
                continue;
            }
            if (day is not { } date)
                continue;
            string[] clubs = slots.ContainsKey(line) ? [line] : line.Split(", ");
            if (!Array.TrueForAll(clubs, slots.ContainsKey))
                continue;
            foreach (int slot in clubs.Select(club => slots[club]))
            {
                if (host is { } home)
                    template.Fixtures.Add(Match(template, date, home, slot));
                host = host == null ? slot : null;
            }
        }
    }

    /// <summary>Moves matches that would fall on the day of a cup round by two days.</summary>
    /// <returns>A line of text for each moved match.</returns>
    public static List<string> KeepOffCupDays(GenericFixtureTemplate template, IEnumerable<DateTime> cupDays)
    {
        var report = new List<string>();
        var taken = Texts([.. cupDays]);
        foreach (var match in template.Fixtures.Where(match => taken.Contains(match.Date)))
        {
            string before = match.Date;
            match.Date = TemplateDate.ToText(match.Day.AddDays(2));
            report.Add($"Cup clash detected for date: {before}, rescheduled for {match.Date}");
        }
        return report;
    }

    /// <summary>Why a league could not play a season: slots that have more matches than others, or two on a day.</summary>
    public static List<string> FaultsOf(GenericFixtureTemplate template)
    {
        var report = template
            .Fixtures.SelectMany(match => new[] { (match.TeamOneOrdinal, match.Date), (match.TeamTwoOrdinal, match.Date) })
            .CountBy(entry => entry)
            .Where(entry => entry.Value > 1)
            .Select(entry => $"Slot {entry.Key.Item1} has {entry.Value} matches on {entry.Key.Date}")
            .ToList();
        var counts = template
            .Fixtures.SelectMany(match => new[] { match.TeamOneOrdinal, match.TeamTwoOrdinal })
            .CountBy(slot => slot)
            .ToList();
        if (counts.Select(slot => slot.Value).Distinct().Count() != 1)
        {
            report.Add($"Clubs have a different number of fixtures (for league: {template.LeagueID})");
            report.AddRange(counts.Select(slot => $"{slot.Key}: {slot.Value} fixtures."));
        }
        return report;
    }

    /// <summary>The slots that the clubs of a league take in a text with their names.</summary>
    public static Dictionary<string, int> SlotsOf(LeagueData league)
    {
        if (league.Id != ChosenLeague.ConferenceLeague)
            return league.Clubs.Index().ToDictionary(club => club.Item.Name, club => club.Index);
        return league
            .Clubs.GroupBy(club => club.Conference == 0 ? ChosenLeague.EasternSlots : ChosenLeague.WesternSlots)
            .SelectMany(clubs => clubs.Zip(clubs.Key))
            .ToDictionary(pair => pair.First.Name, pair => pair.Second);
    }

    private static GenericFixture Match(GenericFixtureTemplate template, DateTime day, int home, int away) =>
        new()
        {
            Date = TemplateDate.ToText(day),
            TeamOneOrdinal = home,
            TeamTwoOrdinal = away,
            TeamOneConference = template.HasCrossConferences ? GetMLSConferenceName(home) : null,
            TeamTwoConference = template.HasCrossConferences ? GetMLSConferenceName(away) : null,
        };

    /// <summary>The day that a line names, if any; those before the month in which a season begins are in its second year.</summary>
    private static DateTime? DayOfSeason(string line, DateTime first)
    {
        if (DayAndMonth().Match(line) is not { Success: true } found)
            return null;
        int month = Months.IndexOf(found.Groups[2].Value, StringComparison.Ordinal) / 3 + 1,
            year = month < first.Month ? first.Year + 1 : first.Year;
        int day = int.Parse(found.Groups[1].Value, CultureInfo.InvariantCulture);
        if (day < 1 || day > DateTime.DaysInMonth(year, month))
            return null;
        var date = new DateTime(year, month, day);
        return Schedule.GetFutureYearDateWithSameDayOfWeek(date, date);
    }

    [GeneratedRegex(@"\b(\d{1,2})(?:st|nd|rd|th)? (Jan|Feb|Mar|Apr|May|Jun|Jul|Aug|Sep|Oct|Nov|Dec)")]
    private static partial Regex DayAndMonth();
}
