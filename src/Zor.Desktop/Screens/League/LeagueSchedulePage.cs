using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A league's season week by week.</summary>
[Screen(Constants.LEAGUE_SCHEDULE_SCREEN)]
public sealed class LeagueSchedulePage : LeagueGamePage
{
    protected override Control Draw(ChosenLeague league, bool compact)
    {
        var season = LeagueWeeks.Of(league);
        if (season.Weeks.Count == 0)
            return new EmptyNote { Title = Translation.GetText("no-matches-league") };
        var choices = Choices(league);
        var weeks = new MatchWeeks(season.Weeks, season.Next, week => Translation.GetText("match-week", ("Week", (week + 1).ToString(AppState.Culture))), choices, compact);
        DockPanel.SetDock(choices, Dock.Top);
        return new DockPanel { VerticalSpacing = FrameSizes.Of(compact).Gap, Children = { choices, weeks } };
    }
}
