/*
 * Finds league match days that coincide with cup or continental dates. The check gathers the
 * continental dates once, then walks the league files and hands each readable template to Compare,
 * which fetches the cup dates of that template's association. Dates are compared as text, so a
 * fixture's date must be written just as TemplateDate.ToText writes it. A clash changes no
 * template; it only adds a line to the report.
 */
namespace Zor.World;

public static partial class LeagueScheduleTools
{
    /// <summary>
    /// Cup rounds can precede the first league match, so the cup season is taken to start four
    /// weeks before it.
    /// </summary>
    private const int DaysOfCupsBeforeLeague = 28;

    /// <summary>Compares each league's template with the dates on which its clubs may have to play elsewhere, and logs and returns what falls together.</summary>
    public static List<string> CheckLeagueFilesForDateIssuesAgainstCups(SQLiteDataService tables, string worldFolder)
    {
        var report = new List<string>();
        var european = Texts(GetEuropeanContinentalCompetitionsScheduleDates(tables));
        var american = Texts(GetContinentalCompetitionsScheduleDates(tables, CompetitionID.NorthCentralAmerican));
        foreach (
            string file in Directory
                .GetFiles(Path.Combine(worldFolder, GenericFixtureTemplate.BaseFolder), "leagueid*.json")
                .Order(StringComparer.Ordinal)
        )
        {
            // The folder supplies only the names; the content is loaded by name through Assets.
            // "leagueid-64" gives 64, while "leagueid-64FEWER" does not parse and is reported
            // instead of compared.
            string name = Path.GetFileNameWithoutExtension(file);
            // Files of variants have more than a number in their names. They can be compared once they replace a league's own file.
            if (
                !int.TryParse(name.AsSpan(name.IndexOf('-') + 1), CultureInfo.InvariantCulture, out int league)
                || GenericFixtureTemplate.Load(name) is not { } template
            )
                report.Add($"Exception caught for file: {GenericFixtureTemplate.BaseFolder}{name}");
            else if (league != template.LeagueID)
                report.Add($"League ID is incorrect for league file: {GenericFixtureTemplate.BaseFolder}{name}");
            else
                Compare(template);
        }
        foreach (string line in report)
            DebugZor.LogError(line);
        return report;

        void Compare(GenericFixtureTemplate template)
        {
            var domestic = Texts(GetDomesticCupScheduleDates(tables, template));
            string continentalClashes = "",
                domesticClashes = "";
            foreach (var fixture in template.Fixtures)
            {
                // Both maps have league ids as keys, and the European one is what the American one
                // leaves over, so at most one of the two tests applies. League 14, under
                // association 32, is held against American dates only. A league in neither map is
                // still compared with its domestic cups.
                if (europeanAssociations.ContainsKey(template.LeagueID) && european.Contains(fixture.Date))
                    continentalClashes += ", european continental clash possible on: " + fixture.Date;
                if (americasAssociations.ContainsKey(template.LeagueID) && american.Contains(fixture.Date))
                    continentalClashes += ", americas continental clash possible on: " + fixture.Date;
                if (domestic.Contains(fixture.Date))
                    domesticClashes += ", " + fixture.Date;
            }
            if (continentalClashes != "")
                report.Add($"CheckAllBaseFilesForDateIssues() for league: {template.LeagueID}, continental clashes: {continentalClashes}");
            if (domesticClashes != "")
                report.Add($"CheckAllBaseFilesForDateIssues() for league: {template.LeagueID}, domestic cup clashes: {domesticClashes}");
        }
    }

    /// <summary>The days of all rounds of an association's cups in the template's season.</summary>
    public static List<DateTime> GetDomesticCupScheduleDates(SQLiteDataService tables, GenericFixtureTemplate template)
    {
        // An association without cups is no fault: it is logged, stays out of the report and
        // yields no clashes.
        if (!cupAssociations.TryGetValue(template.AssociationID, out var cups))
        {
            DebugZor.Log($"GetDomesticCupScheduleDates().  Couldn't find any domestic cups for league: {template.LeagueID}");
            return [];
        }
        // A season that opens on 6 August 2022 asks for cup rounds from 9 July 2022.
        var start = TemplateDate.Parse(template.OriginalStartFixtureDate).AddDays(-DaysOfCupsBeforeLeague);
        return [.. cups.SelectMany(cup => tables.cupScheduleTbl.GetSchedule(cup, start)).SelectMany(round => round.Dates)];
    }

    public static List<DateTime> GetContinentalCompetitionsScheduleDates(SQLiteDataService tables, CompetitionID competition) =>
        tables.continentalCompScheduleTbl.GetCompetitionDates((int)competition);

    public static List<DateTime> GetEuropeanContinentalCompetitionsScheduleDates(SQLiteDataService tables) =>
        [
            .. GetContinentalCompetitionsScheduleDates(tables, CompetitionID.UefaChampionsLeague),
            .. GetContinentalCompetitionsScheduleDates(tables, CompetitionID.UefaEuropaLeague),
        ];

    /// <summary>
    /// A set makes the lookup for each fixture cheap and drops days shared by several competitions.
    /// </summary>
    private static HashSet<string> Texts(List<DateTime> dates) => [.. dates.Select(TemplateDate.ToText)];
}
