namespace Zor.Core;

/// <summary>So many of something in words: one thing has a text of its own.</summary>
public static class Counted
{
    private const int DaysOfAWeek = 7;

    public static string Days(int number) => number == 1 ? Translation.GetText("one-day") : With("number-of-days", number);

    public static string Weeks(int number) => number == 1 ? Translation.GetText("one-week") : With("num-weeks", number);

    public static string Matches(int number) => number == 1 ? Translation.GetText("one-match") : With("num-matches", number);

    public static string Players(int number) => number == 1 ? Translation.GetText("one-player") : With("squad-players", number);

    /// <summary>In weeks as soon as there are two.</summary>
    public static string TimeLeft(int days) => days < 2 * DaysOfAWeek ? Days(Math.Max(days, 0)) : Weeks(days / DaysOfAWeek);

    private static string With(TextKey key, int number) => Translation.GetText(key, ("Number", number.ToString("N0", AppState.Culture)));
}
