using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The matches of a league week by week, beginning with the one to come.</summary>
public sealed class MatchWeekPanel : Border, ITurned
{
    private readonly LeagueWeeks weeks;
    private readonly TextBlock title = new()
    {
        Classes = { "panelTitle" },
        VerticalAlignment = VerticalAlignment.Center,
        MinWidth = 110,
        TextAlignment = Avalonia.Media.TextAlignment.Center,
    };
    private readonly Decorator list = new();
    private readonly Button back = Step("ChevronLeft", "week-before"),
        next = Step("ChevronRight", "week-after");
    private readonly int first;
    private int week;

    public MatchWeekPanel(LeagueWeeks weeks, bool compact)
    {
        this.weeks = weeks;
        Classes.Add("panel");
        back.OnPress(() => Show(week - 1));
        next.OnPress(() => Show(week + 1));
        var head = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 8,
            Height = compact ? 44 : 52,
            Margin = new Thickness(12, 0),
            Children = { back, title, next },
            [DockPanel.DockProperty] = Dock.Top,
        };
        Child = new DockPanel { Children = { head, list } };
        if (weeks.Weeks.Count > 0)
            Show(first = CalendarWeeks.Next(weeks.Weeks));
        else
            (head.IsVisible, list.Child) = (false, new EmptyNote { Title = Translation.GetText("no-matches-league") });
    }

    public int Turned
    {
        get => week - first;
        set
        {
            if (value != Turned && first + value >= 0 && first + value < weeks.Weeks.Count)
                Show(first + value);
        }
    }

    /// <summary>The matches in a list with a heading for each day.</summary>
    public static IEnumerable<MatchLine> ByDay(IEnumerable<Fixture> week) =>
        week.GroupBy(fixture => fixture.Time.Date)
            .SelectMany(day => day.Select(MatchLine.Of).Prepend(new MatchLine(Helpers.WriteDay(day.Key, "dddd d MMMM"))));

    private void Show(int shown)
    {
        week = shown;
        (back.IsEnabled, next.IsEnabled) = (week > 0, week < weeks.Weeks.Count - 1);
        title.Text = Translation.GetText("match-week", ("Week", $"{week + 1}"));
        UI.GetInstance().Look(() => list.Child = new MatchList(ByDay(weeks.Weeks[week])));
    }

    /// <summary>A button to the week before or after.</summary>
    public static Button Step(string icon, TextKey name)
    {
        var button = new Button
        {
            Classes = { "icon", "small" },
            Content = new GameIcon { Icon = icon, Size = 18 },
            VerticalAlignment = VerticalAlignment.Center,
        };
        AutomationProperties.SetName(button, Translation.GetText(name));
        return button;
    }
}
