using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>Calendar sums, the names of days and months, and dates as people read them.</summary>
public static partial class TimeDateHelpers
{
    private static readonly TextKey[] LongDays =
    [
        "date-Sunday",
        "date-Monday",
        "date-Tuesday",
        "date-Wednesday",
        "date-Thursday",
        "date-Friday",
        "date-Saturday",
    ];

    private static readonly TextKey[] ShortDays = ["date-Sun", "date-Mon", "date-Tue", "date-Wed", "date-Thu", "date-Fri", "date-Sat"];

    private static readonly TextKey[] ShortMonths =
    [
        "date-Jan",
        "date-Feb",
        "date-Mar",
        "date-Apr",
        "date-May",
        "date-Jun",
        "date-Jul",
        "date-Aug",
        "date-Sep",
        "date-Oct",
        "date-Nov",
        "date-Dec",
    ];

    // The name of May is never shortened, so both lists use the same key.
    private static readonly TextKey[] FullMonths =
    [
        "date-January",
        "date-February",
        "date-March",
        "date-April",
        "date-May",
        "date-June",
        "date-July",
        "date-August",
        "date-September",
        "date-October",
        "date-November",
        "date-December",
    ];

    public static DateTime Later(DateTime one, DateTime other) => one > other ? one : other;

    public static DateTime GetStartOfMonth(DateTime date) => new(date.Year, date.Month, 1);

    /// <summary>The last second of the month.</summary>
    public static DateTime GetEndOfMonth(DateTime date) => new(date.Year, date.Month, GetDaysInMonth(date), 23, 59, 59);

    public static int GetDaysInMonth(DateTime date) => DateTime.DaysInMonth(date.Year, date.Month);

    /// <summary>
    /// The first to fifth such weekday of a month. Month 13 is January of the next year; month or year 0 is the present one.
    /// A fifth that the month does not have is DateTime.MinValue.
    /// </summary>
    public static DateTime GetNthDayOfMonth(int index, DayOfWeek day, int month, int year)
    {
        if (year == 0)
            year = AppState.Clock.GetLocalNow().Year;
        if (month == 0)
            month = AppState.Clock.GetLocalNow().Month;
        if (month == 13)
            (year, month) = (year + 1, 1);
        var first = new DateTime(year, month, 1);
        first = first.AddDays((day - first.DayOfWeek + 7) % 7);
        var date = index is >= 2 and <= 5 ? first.AddDays(7 * (index - 1)) : first;
        return date.Month == month ? date : DateTime.MinValue;
    }

    public static string GetLongDayName(DayOfWeek day) => Name(LongDays, (int)day);

    /// <summary>0 is Sunday.</summary>
    public static string GetShortDayNameByDay(int day) => Name(ShortDays, day);

    public static string GetShortMonthName(int currMonth) => Name(ShortMonths, currMonth - 1);

    public static string GetFullMonthName(int currMonth) => Name(FullMonths, currMonth - 1);

    public static string GetFullMonthName(DateTime thedate) => GetFullMonthName(thedate.Month);

    public static string GetCurrentDateString(DateTime date) => WriteShort(date, "d MMM yyyy");

    private static string Name(TextKey[] keys, int index) => (uint)index < (uint)keys.Length ? Translation.GetText(keys[index]) : "";
}
