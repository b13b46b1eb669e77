using System.Globalization;

namespace Zor.Core;

public static partial class TimeDateHelpers
{
    private const string Chinese = "zh-CN";
    private const string ChinesePattern = "yyyy-MM-dd";

    /// <summary>A date as the language arranges it, from its English shape: weekday, day, month and year, such as "dddd d MMMM".</summary>
    public static string Write(DateTime date, string shape) =>
        date.ToString(DateShapes.In(AppState.CustomerLang, shape, isFirst: date.Day == 1), AppState.Culture);

    /// <inheritdoc cref="Write"/>
    /// <remarks>The first letter is a capital. Many languages otherwise write days and months in lower case.</remarks>
    public static string WriteHeading(DateTime date, string shape) => Write(date, shape).FirstLetterToUpperCaseOrConvertNullToEmptyString();

    /// <summary>The same for short months, which English takes from its texts.</summary>
    public static string WriteShort(DateTime date, string shape) =>
        Write(
            date,
            AppState.CustomerLang == Translation.DefaultLanguage ? shape.Replace("MMM", $"'{GetShortMonthName(date.Month)}'") : shape
        );

    public static string FormatShortDateForVersion(DateTime date) =>
        Helpers.GetLocale() == Chinese ? date.ToString(ChinesePattern, AppState.Culture) : ShortDate(date);

    public static string FormatShortDateForFixture(DateTime date) =>
        Helpers.GetLocale() == Chinese
            ? date.ToString(ChinesePattern, AppState.Culture)
            : $"{Write(date, "dd MMM")} {date.ToString("H:mm", AppState.Culture)}";

    public static string FormatTimeOnly(DateTime date) => date.ToString("HH:mm", AppState.Culture);

    public static string FormatYearOnly(DateTime date) => date.ToString("yyyy", AppState.Culture);

    /// <summary>A date within a sentence, where the month is written out.</summary>
    public static string FullDate(DateTime date) => Write(date, "d MMMM yyyy");

    /// <summary>A date of this season in little room: Sat 14 Nov.</summary>
    public static string FormatDayAndMonth(DateTime date) => Write(date, "ddd d MMM");

    /// <summary>A span of days: Sat 14 Nov – Tue 17 Nov. A line can only break between the two dates.</summary>
    public static string FormatDays(DateTime first, DateTime last) =>
        $"{FormatDayAndMonth(first)} –".Replace(' ', '\u00A0') + " " + FormatDayAndMonth(last).Replace(' ', '\u00A0');

    internal static string ShortDate(DateTime date) =>
        Constants.usingRTL ? date.ToString("dd/MM/yyyy", AppState.Culture) : Write(date, "dd MMM yyyy");
}
