namespace Zor.World;

public partial class Schedule
{
    /// <summary>Moves a date of a model season into the season of another date, on the same day of the week.</summary>
    public static DateTime GetFutureYearDateWithSameDayOfWeek(DateTime date, DateTime currentDate)
    {
        var dayOfWeek = date.DayOfWeek;
        while (currentDate > date)
            date = date.AddYears(1);
        while (date.DayOfWeek != dayOfWeek)
            date = date.AddDays(1);
        // There are no matches on Christmas Eve and Christmas Day.
        return date switch
        {
            { Month: 12, Day: 25 } => date.AddDays(1),
            { Month: 12, Day: 24 } => date.AddDays(-1),
            _ => date,
        };
    }

    public static DateTime GetFutureYearDateForContinental(DateTime date, DateTime currentDate) =>
        GetFutureYearDateWithSameDayOfWeek(date, currentDate.AddDays(-7));

    /// <summary>The hour at which a country's matches begin on a day of the week.</summary>
    public static int GetCountryKickOffTime(int countryId, DayOfWeek dayOfWeek) =>
        (CountryData.GetCode(countryId), dayOfWeek) switch
        {
            ("ESP", _) => 20,
            ("ITA", DayOfWeek.Saturday) => 17,
            ("ITA", DayOfWeek.Sunday) => 15,
            (_, DayOfWeek.Saturday) => 15,
            (_, DayOfWeek.Sunday) => 16,
            _ => 20,
        };
}
