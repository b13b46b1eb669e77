using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A month by weeks, with the number and kind of matches of each day.</summary>
public sealed class MonthGrid : Border
{
    private const int DaysOfWeek = 7;

    private readonly bool compact;
    private readonly UniformGrid days;
    private readonly List<DayCell> cells = [];

    /// <param name="head">The title with the buttons that change the month.</param>
    public MonthGrid(Control head, bool compact)
    {
        this.compact = compact;
        Classes.Add("panel");
        Padding = new Thickness(compact ? 8 : 12);
        var names = new UniformGrid
        {
            Rows = 1,
            Columns = DaysOfWeek,
            Height = 28,
        };
        foreach (int day in Enumerable.Range(1, DaysOfWeek))
            names.Children.Add(
                new Snug
                {
                    Child = Pose.Text(AppState.Culture.DateTimeFormat.GetDayName((DayOfWeek)(day % DaysOfWeek)), "caption"),
                    Margin = new Thickness(12, 0),
                    VerticalAlignment = VerticalAlignment.Center,
                }
            );
        days = new UniformGrid { Columns = DaysOfWeek }.Id("Calender");
        DockPanel.SetDock(head, Dock.Top);
        DockPanel.SetDock(names, Dock.Top);
        Child = new DockPanel { Children = { head, names, days } };
    }

    public event Action<DateTime>? DayChosen;

    public DateTime Chosen
    {
        get;
        set
        {
            field = value;
            cells.ForEach(cell => cell.IsChosen = cell.Date == value.Date);
        }
    }

    public void Show(DateTime first)
    {
        cells.Clear();
        days.Children.Clear();
        // Weeks begin on Monday.
        for (int i = 0; i < ((int)first.DayOfWeek + DaysOfWeek - 1) % DaysOfWeek; i++)
            days.Children.Add(new Panel());
        var dates = Enumerable.Range(0, DateTime.DaysInMonth(first.Year, first.Month)).Select(day => first.AddDays(day)).ToList();
        var matches = dates.ConvertAll(ScheduleDebugScreen.getFixturesByDate);
        int most = matches.Max(day => day.Count);
        foreach (var (date, fixtures) in dates.Zip(matches))
        {
            var cell = new DayCell(date, fixtures, most, compact) { IsChosen = date == Chosen.Date }.Id($"Day {date.Day}");
            cell.OnPress(fixtures.Count == 0 ? null : () => DayChosen?.Invoke(date));
            cells.Add(cell);
            days.Children.Add(cell);
        }
        days.Rows = (days.Children.Count + DaysOfWeek - 1) / DaysOfWeek;
    }
}
