using System.Globalization;

namespace Zor.Core;

public static partial class TimeDateHelpers
{
    /// <summary>Cultures that count their years differently from the game; their dates are written the English way.</summary>
    public static readonly List<string> UnsupportedCultures = ["th-TH"];

    private const string Chinese = "zh-CN";
    private const string ChinesePattern = "yyyy-MM-dd";

    private static CultureInfo OwnCulture => CultureInfo.GetCultureInfo(Helpers.GetLocale());

    private static CultureInfo DateCulture =>
        UnsupportedCultures.Contains(Helpers.GetLocale()) ? CultureInfo.GetCultureInfo("en-EN") : OwnCulture;

    public static string FormatShortDateForVersion(DateTime date) =>
        Helpers.GetLocale() == Chinese ? date.ToString(ChinesePattern, DateCulture) : ShortDate(date);

    public static string FormatShortDateForFixture(DateTime date) =>
        Helpers.GetLocale() == Chinese
            ? date.ToString(ChinesePattern, DateCulture)
            : date.ToString("dd MMM H:mm", Constants.usingRTL ? OwnCulture : DateCulture);

    public static string FormatTimeOnly(DateTime date) => date.ToString("HH:mm", DateCulture);

    public static string FormatYearOnly(DateTime date) => date.ToString("yyyy", DateCulture);

    public static string FormatDayInNumberOnly(DateTime date) => date.ToString("dd", DateCulture);

    /// <summary>Languages written from right to left take the long name, as their short ones are single letters.</summary>
    public static string FormatDay(DateTime date) =>
        Constants.usingRTL ? GetLongDayName(date.DayOfWeek) : date.ToString("ddd", DateCulture);

    public static string FormatMonthOnly(DateTime date) => Constants.usingRTL ? GetFullMonthName(date) : date.ToString("MMM", DateCulture);

    /// <summary>A date of this season in little room: Sat 14 Nov.</summary>
    public static string FormatDayAndMonth(DateTime date) => $"{FormatDay(date)} {date.Day} {FormatMonthOnly(date)}";

    internal static string ShortDate(DateTime date) =>
        Constants.usingRTL ? date.ToString("dd/MM/yyyy", OwnCulture) : date.ToString("dd MMM yyyy", DateCulture);
}
