using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>All matches of the day on which the user plays, before and after.</summary>
[Screen(Constants.MATCHDAY_RESULTS_SCREEN)]
public sealed class MatchdayPage : GamePage
{
    protected override Control Draw(bool compact)
    {
        var days = Game.GetInstance().g_season.Schedule.schedule;
        var date = days.ElementAtOrDefault(Subject as int? ?? -1)?.Date ?? Game.GetInstance().CurrentDate;
        var list = new DayMatches { MaxWidth = 900 };
        list.Show(date, ScheduleDebugScreen.getFixturesByDate(date));
        list.MatchChosen += fixture => Hub.ChangeScreen(Constants.MATCH_REPORT_SCREEN, fixture);
        return list;
    }
}
