namespace Zor.Core;

/// <summary>Writes numbers with their noun, such as "1 match" and "2 matches".</summary>
public static class Counted
{
    private const int DaysOfAWeek = 7;

    public static string Days(int number) => number == 1 ? Translation.GetText("one-day") : With("number-of-days", number);

    public static string Weeks(int number) => number == 1 ? Translation.GetText("one-week") : With("num-weeks", number);

    public static string Seasons(int number) => number == 1 ? Translation.GetText("one-season") : With("num-seasons", number);

    public static string Matches(int number) => number == 1 ? Translation.GetText("one-match") : With("num-matches", number);

    public static string Players(int number) => number == 1 ? Translation.GetText("one-player") : With("squad-players", number);

    /// <summary>A number of days in words. From two weeks on it is given in weeks.</summary>
    public static string TimeLeft(int days) => days < 2 * DaysOfAWeek ? Days(Math.Max(days, 0)) : Weeks(days / DaysOfAWeek);

    private static string With(TextKey key, int number) => Translation.GetText(key, ("Number", number.ToString("N0", AppState.Culture)));
}
