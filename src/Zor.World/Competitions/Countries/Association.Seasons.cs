/*
 * Derives a country's season ids and start dates from the first and last months of its top
 * division. The career's start date fixes the first season, and later ones follow at yearly steps.
 * An id is one year, or two joined by a slash when the season crosses New Year.
 */
namespace Zor.World;

public partial class Association
{
    /// <summary>Whether its seasons lie within one calendar year.</summary>
    public static bool IsSingleYearSeason(int assocID) =>
        GetTopDivision(assocID) is { } league && league.SeasonOneStart < league.SeasonOneEnd;

    /// <summary>
    /// Reads only the first four characters, so "2024" and "2024/2025" both give 2024. The
    /// association needs a top division.
    /// </summary>
    public static DateTime GetSeasonStartDate(int associd, string seasonid) =>
        SeasonStart(GetTopDivision(associd)!, int.Parse(seasonid[..4], CultureInfo.InvariantCulture));

    /// <summary>The season that runs when a career begins, or the next one when it begins between two seasons.</summary>
    public static FirstSeasonDetails GetFirstSeasonDetails(int assocID)
    {
        if (GetTopDivision(assocID) is not { } league)
            return new FirstSeasonDetails("", DateTime.MinValue);
        var start = Game.GetInstance().StartDate;
        var date = start == DateTime.MinValue ? Game.GameStartDate : start;
        bool isSingleYear = IsSingleYearSeason(assocID);
        int year = date.Year;
        // With a season from August to May, March 2024 goes back a year to 2023/2024, while June
        // 2024 lies past the end month and keeps 2024/2025.
        if (isSingleYear && date.Month > league.SeasonOneEnd)
            year++;
        else if (date.Month < league.SeasonOneStart && (isSingleYear || date.Month <= league.SeasonOneEnd))
            year--;
        return new FirstSeasonDetails(SeasonId(year, isSingleYear), SeasonStart(league, year));
    }

    /// <summary>The ids of all seasons from the first of the career to the one of a date.</summary>
    public static List<string> GetAllSeasonIDsForDate(int associd, DateTime thedate)
    {
        var first = GetFirstSeasonDetails(associd);
        var month = TimeDateHelpers.GetStartOfMonth(thedate);
        var start = TimeDateHelpers.GetStartOfMonth(first.StartDate);
        if (start > month)
            return [SeasonId(start.Year, false)];
        var league = GetTopDivision(associd)!;
        List<string> ids = [first.SeasonID];
        // Comparing month starts makes a season count from the first of its opening month, before
        // its opening Saturday: if the first began in August 2024, 1 August 2025 already adds the
        // second.
        for (start = start.AddYears(1); start <= month; start = start.AddYears(1))
            ids.Add(SeasonId(start.Year, league.SeasonOneStart <= league.SeasonOneEnd));
        return ids;
    }

    public static string GetCurrentSeasonID(int associd) => GetAllSeasonIDsForDate(associd, Game.GetInstance().CurrentDate)[^1];

    private static string SeasonId(int year, bool isSingleYear) => isSingleYear ? $"{year}" : $"{year}/{year + 1}";

    private static DateTime SeasonStart(LeagueData league, int year) =>
        TimeDateHelpers.GetNthDayOfMonth(FirstDayOfSeasonWeekOfMonth, FirstDayOfWeekInSeason, league.SeasonOneStart, year);
}
