using System.Globalization;

namespace Zor.Core;

public static partial class Extensions
{
    private static readonly GregorianCalendar _gc = new();

    /// <summary>Seconds since 1970 by the clock reading alone, whatever the time zone. They stop in January 2038, when 32 bits are full.</summary>
    public static int GetEpochSeconds(this DateTime date) => (int)EpochSeconds(date);

    public static long GetEpochSecondsLong(this DateTime date) => (long)EpochSeconds(date);

    /// <summary>
    /// A number to begin random numbers with at this moment: the seconds since 1970, which start again when 32 bits are full.
    /// </summary>
    public static int GetEpochSeed(this DateTime date) => unchecked((int)date.GetEpochSecondsLong());

    /// <summary>A number of seconds since 1970 as a date. The date on which the method is called does not matter.</summary>
    public static DateTime FromEpochSeconds(this DateTime date, long EpochSeconds) =>
        DateTime.UnixEpoch + TimeSpan.FromSeconds(EpochSeconds);

    /// <summary>Weeks begin on Sunday; the first is the one with 1 January.</summary>
    public static byte GetWeekOfYear(this DateTime time) => (byte)_gc.GetWeekOfYear(time, CalendarWeekRule.FirstDay, DayOfWeek.Sunday);

    public static byte GetWeekOfMonth(this DateTime time) =>
        (byte)(time.GetWeekOfYear() - new DateTime(time.Year, time.Month, 1).GetWeekOfYear() + 1);

    /// <summary>To the nearest step; the last tick before the half already rounds up.</summary>
    public static DateTime Round(this DateTime date, TimeSpan span) => new((date.Ticks + span.Ticks / 2 + 1) / span.Ticks * span.Ticks);

    public static DateTime Floor(this DateTime date, TimeSpan span) => new(date.Ticks / span.Ticks * span.Ticks);

    public static DateTime Ceil(this DateTime date, TimeSpan span) => new((date.Ticks + span.Ticks - 1) / span.Ticks * span.Ticks);

    private static double EpochSeconds(DateTime date) => (date.Ticks - DateTime.UnixEpoch.Ticks) * 1E-07;
}
