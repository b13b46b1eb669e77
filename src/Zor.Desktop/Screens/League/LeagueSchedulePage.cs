using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A league's season, three match weeks at a time beginning with the one to come.</summary>
[Screen(Constants.LEAGUE_SCHEDULE_SCREEN)]
public sealed class LeagueSchedulePage : LeagueGamePage
{
    private const int InSight = 3;

    protected override Control Draw(ChosenLeague league, bool compact)
    {
        var weeks = LeagueWeeks.Of(league).Weeks;
        if (weeks.Count == 0)
            return new EmptyNote { Title = Translation.GetText("no-matches-league") };
        double gap = FrameSizes.Of(compact).Gap;
        int shown = compact ? InSight - 1 : InSight, first = LeagueWeeks.Of(league).Next;
        var columns = new Grid { ColumnSpacing = gap };
        for (int i = 0; i < shown; i++)
            columns.ColumnDefinitions.Add(new ColumnDefinition(1, GridUnitType.Star));

        var choices = Choices(league);
        Button back = MatchWeekPanel.Step("ChevronLeft", "week-before"), next = MatchWeekPanel.Step("ChevronRight", "week-after");
        var round = choices.Add(Translation.GetText("choose-week"), weeks.Select((week, number) => new ChoiceView(
            Translation.GetText("week-from", ("Week", (number + 1).ToString(AppState.Culture)), ("Date", TimeDateHelpers.FormatDayAndMonth(week[0].Time))))), Show);
        round.Width = 240;
        back.OnPress(() => round.Choose(first - 1));
        next.OnPress(() => round.Choose(first + 1));
        choices.Children.AddRange([back, next]);
        round.SetSilently(first);
        Show(first);
        DockPanel.SetDock(choices, Dock.Top);
        return new DockPanel { VerticalSpacing = gap, Children = { choices, columns } };

        void Show(int week) => Hub.WhenFree(() =>
        {
            first = week;
            (back.IsEnabled, next.IsEnabled) = (week > 0, week < weeks.Count - 1);
            columns.Children.Clear();
            // The last weeks fill the page together.
            int start = Math.Clamp(week, 0, Math.Max(0, weeks.Count - shown));
            foreach (var (column, number) in Enumerable.Range(start, Math.Min(shown, weeks.Count)).Index())
                columns.Children.Add(Week(weeks[number], number, column));
        });
    }

    private static Border Week(List<Fixture> week, int number, int column)
    {
        var title = new TextBlock { Classes = { "panelTitle" }, Text = Translation.GetText("match-week", ("Week", (number + 1).ToString(AppState.Culture))), Margin = new Thickness(16, 14, 16, 6), [DockPanel.DockProperty] = Dock.Top };
        return new Border { Classes = { "panel" }, Child = new DockPanel { Children = { title, new MatchList(MatchWeekPanel.ByDay(week)) { Roomy = 72 } } }, [Grid.ColumnProperty] = column };
    }
}
