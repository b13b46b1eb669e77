/*
 * Derives new season files from a league's base template: with fewer clubs, moved back, or carried
 * into later years. Each method loads its own copy through BaseTemplate, changes it in memory and
 * saves it under another name, so the base file stays as it is. Shifts are whole weeks, which
 * keeps the days of the week. The remaining methods put match days and their counts into words.
 */
namespace Zor.World;

public static partial class LeagueScheduleTools
{
    /// <summary>Writes a league's season without some of its slots, for another league with fewer clubs. The others close the gaps.</summary>
    public static string CreateCutDownDatasourceWithFewerTeams(
        string folder,
        int baseLeagueId,
        int newLeagueId,
        IReadOnlyCollection<int> slots
    )
    {
        var template = BaseTemplate(baseLeagueId);
        template.LeagueID = newLeagueId;
        // Matches of dropped slots must go before the renumbering, since afterwards the remaining
        // clubs take over those numbers.
        template.Fixtures.RemoveAll(fixture => slots.Contains(fixture.TeamOneOrdinal) || slots.Contains(fixture.TeamTwoOrdinal));
        foreach (var fixture in template.Fixtures)
            (fixture.TeamOneOrdinal, fixture.TeamTwoOrdinal) = (Closed(fixture.TeamOneOrdinal), Closed(fixture.TeamTwoOrdinal));
        return StartAtFirstFixture(template, folder, GetBaseFilename(newLeagueId, false) + "FEWER.json");

        // Each slot moves down by the number of dropped slots below it: without 3 and 7, slot 2
        // stays, 5 becomes 4 and 10 becomes 8. A slot listed twice would count twice, so the slots
        // must be distinct.
        int Closed(int slot) => slot - slots.Count(gone => gone < slot);
    }

    /// <summary>Writes a league's season moved back by whole weeks.</summary>
    public static string WindBackTheClock(string folder, int weeks, int leagueId)
    {
        var template = BaseTemplate(leagueId);
        foreach (var fixture in template.Fixtures)
            fixture.Date = TemplateDate.ToText(fixture.Day.AddDays(-7 * weeks));
        return StartAtFirstFixture(template, folder, GetBaseFilename(leagueId, false) + "WOUND-BACK.json");
    }

    /// <summary>Writes a league's season and so many that follow it, on the same days of the week.</summary>
    public static void CreateFutureScheduleFiles(string folder, int leagueId, int seasons)
    {
        // Starts at 0, so the model season itself is written too: 3 seasons give four files.
        for (int ahead = 0; ahead <= seasons; ahead++)
        {
            // Loaded afresh on each pass, because the dates are changed in place and shifts would
            // otherwise add up.
            var template = BaseTemplate(leagueId);
            var start = TemplateDate.Parse(template.OriginalStartFixtureDate);
            // Rounded down to whole weeks: one year of 365 days gives 52 weeks, so Saturday 6
            // August 2022 becomes Saturday 5 August 2023.
            int weeks = (start.AddYears(ahead) - start).Days / 7;
            foreach (var fixture in template.Fixtures)
                fixture.Date = TemplateDate.ToText(AdjustFixtureDateIfNotAllowed(fixture.Day.AddDays(7 * weeks), leagueId));
            template.Save(
                Path.Combine(
                    folder,
                    GenericFixtureTemplate.FutureFolder,
                    $"{GetBaseFilename(leagueId, false)}_season-{template.Fixtures[0].Day.Year}.json"
                )
            );
        }
    }

    /// <summary>Moves a match that would fall on Christmas Day, when nobody plays.</summary>
    public static DateTime AdjustFixtureDateIfNotAllowed(DateTime date, int leagueId)
    {
        if (date is not { Month: 12, Day: 25 })
            return date;
        DebugZor.LogError($"Fixture date was set to a banned date for league: {leagueId}, date: {TemplateDate.ToText(date)}");
        return date.AddDays(1);
    }

    /// <summary>How many matches there are on each date, in the order of the fixtures.</summary>
    public static OrderedDictionary<string, int> GetDatesFixturesDictionary(List<GenericFixture> fixtures)
    {
        var days = new OrderedDictionary<string, int>();
        // A new date starts from 0 and keeps the place of its first appearance; later matches only
        // raise its count.
        foreach (var fixture in fixtures)
            days[fixture.Date] = days.GetValueOrDefault(fixture.Date) + 1;
        return days;
    }

    /// <summary>A match day in words.</summary>
    public static string TextOf(string date, int matches)
    {
        var day = TemplateDate.Parse(date);
        return string.Create(
            CultureInfo.InvariantCulture,
            $"{day:ddd, MMM d}{GetDaySuffix(day.Day)}{day: yyyy} has {matches} fixture{(matches > 1 ? "s" : "")}"
        );
    }

    /// <summary>
    /// 11, 12 and 13 fall through to "th", unlike 21, 22 and 23.
    /// </summary>
    public static string GetDaySuffix(int day) =>
        day switch
        {
            1 or 21 or 31 => "st",
            2 or 22 => "nd",
            3 or 23 => "rd",
            _ => "th",
        };

    private static GenericFixtureTemplate BaseTemplate(int leagueId) =>
        GenericFixtureTemplate.Load(GetBaseFilename(leagueId, false))
        ?? throw new WorldDataException(GetBaseFilename(leagueId, true), "is missing");

    private static string StartAtFirstFixture(GenericFixtureTemplate template, string folder, string name)
    {
        // Relies on the fixtures being sorted by date. The start date has to follow them because
        // the search for cup rounds counts back from it; without fixtures the old one stays.
        if (template.Fixtures.Count > 0)
            template.OriginalStartFixtureDate = template.Fixtures[0].Date;
        string path = Path.Combine(folder, GenericFixtureTemplate.BaseFolder, name);
        template.Save(path);
        return path;
    }
}
