using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A calendar of all matches in the world, for developers: a month, the matches of a day, and the events of one match.</summary>
public sealed class ScheduleDebugScreen : DockPanel
{
    private readonly bool compact;
    private readonly Panel main = new();
    private readonly MonthGrid month;
    private readonly DayMatches day;
    private readonly MatchView match;
    private readonly TextBlock monthText = new TextBlock
    {
        Classes = { "heading" },
        VerticalAlignment = VerticalAlignment.Center,
        TextAlignment = Avalonia.Media.TextAlignment.Center,
        Width = 190,
    }.Id("MonthText");
    private readonly Button back;

    public ScheduleDebugScreen(bool compact)
    {
        this.compact = compact;
        Focusable = true;
        var months = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 4,
            Children =
            {
                Quiet("ChevronLeft", "The month before", PrevMonth).Id("PrevButton"),
                monthText,
                Quiet("ChevronRight", "The next month", NextMonth).Id("NextButton"),
            },
        };
        month = new MonthGrid(months, compact);
        day = new DayMatches { Width = compact ? 470 : 540 };
        match = new MatchView(compact) { IsVisible = false };
        back = Quiet("ArrowLeft", "Back to the month", switchScreens).Id("CalenderBtn");
        (back.HorizontalAlignment, back.VerticalAlignment, back.Margin) = (
            HorizontalAlignment.Left,
            VerticalAlignment.Top,
            new Thickness(12)
        );
        month.DayChosen += drawFixturesList;
        day.MatchChosen += Open;

        SetDock(day, Dock.Right);
        HorizontalSpacing = compact ? 12 : 16;
        main.Children.AddRange([month, match, back]);
        Children.Add(day);
        Children.Add(main);

        (CurrentYear, CurrentMonth) = (Now.Year, Now.Month);
        DrawScheduleDebugScreen();
        drawFixturesList(LastFullDay());
    }

    public int CurrentYear { get; private set; }

    public int CurrentMonth { get; private set; }

    private static DateTime Now => Game.GetInstance().CurrentDate;

    /// <summary>The matches of a day. Those at midnight are left out, because their date has not been fixed yet.</summary>
    public static List<Fixture> getFixturesByDate(DateTime date) =>
        Game.GetInstance()
            .g_season.Schedule.getFixtureSetsForDateDay(date)
            .Where(set => set.Date > date.Date)
            .SelectMany(set => set.Fixtures)
            .ToList();

    public void DrawScheduleDebugScreen()
    {
        var first = new DateTime(CurrentYear, CurrentMonth, 1);
        monthText.Text = first.ToString("Y", AppState.Culture);
        month.Show(first);
        back.IsVisible = match.IsVisible;
    }

    public void PrevMonth() => Turn(-1);

    public void NextMonth() => Turn(1);

    /// <summary>The day's matches at the side.</summary>
    public void drawFixturesList(DateTime date)
    {
        month.Chosen = date;
        day.Show(date, getFixturesByDate(date));
    }

    /// <summary>Changes from the month to the chosen match, or back.</summary>
    public void switchScreens()
    {
        match.IsVisible = !match.IsVisible;
        month.IsVisible = !match.IsVisible;
        // A narrow window has no room for both sides and the list.
        day.IsVisible = month.IsVisible || !compact;
        if (month.IsVisible)
            day.ForgetChoice();
        DrawScheduleDebugScreen();
    }

    public void Open(Fixture fixture)
    {
        match.Show(fixture);
        if (!match.IsVisible)
            switchScreens();
    }

    /// <summary>Opens the user's match of the chosen day, or the first.</summary>
    public void OpenFirst()
    {
        if (day.FirstMatch is { } first)
            Open(first);
    }

    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        if (e.Key != Key.Escape || !match.IsVisible)
            return;
        e.Handled = true;
        switchScreens();
    }

    private void Turn(int step)
    {
        var first = new DateTime(CurrentYear, CurrentMonth, 1).AddMonths(step);
        (CurrentYear, CurrentMonth) = (first.Year, first.Month);
        DrawScheduleDebugScreen();
    }

    /// <summary>The latest day with results; in summer the next one with matches.</summary>
    private static DateTime LastFullDay()
    {
        var days = Game.GetInstance().g_season.Schedule.schedule;
        return (days.LastOrDefault(set => set.Date <= Now && set.Fixtures.Exists(fixture => fixture.IsPlayed)) ?? days.FirstOrDefault())
                ?.Date
                .Date
            ?? Now.Date;
    }

    private static Button Quiet(string icon, string name, Action press)
    {
        var button = new Button
        {
            Classes = { "icon" },
            Content = new GameIcon { Icon = icon },
            VerticalAlignment = VerticalAlignment.Center,
        };
        ToolTip.SetTip(button, name);
        Avalonia.Automation.AutomationProperties.SetName(button, name);
        button.OnPress(press);
        return button;
    }
}
