/*
 * Holds the chosen day as the slider's value, counted in days from first. Dragging, the Today
 * button and GoTo change that value, and ValueChanged then leads to Tell, which updates the text
 * and the button and raises Chosen. Show must come first, since GoTo and Tell count from the dates
 * it stores.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A slider over the days between two dates.</summary>
public sealed class DayBar : Border
{
    private const int Month = 30;

    private readonly TextBlock date = new()
    {
        Classes = { "sub" },
        Width = 130,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly Slider slider = new()
    {
        SmallChange = Month,
        LargeChange = 12 * Month,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly Button back = new()
    {
        Classes = { "small" },
        Content = "Today",
        VerticalAlignment = VerticalAlignment.Center,
    };
    private DateTime first,
        today;

    public DayBar()
    {
        Classes.Add("chrome");
        Height = 52;
        Padding = new Thickness(24, 0);
        DockPanel.SetDock(date, Dock.Left);
        DockPanel.SetDock(back, Dock.Right);
        Child = new DockPanel { HorizontalSpacing = 20, Children = { date, back, slider } };
        back.OnPress(() => GoTo(today));
        slider.ValueChanged += (_, _) => Tell();
    }

    public event Action<DateTime>? Chosen;

    /// <summary>Sets the range of days and goes back to today.</summary>
    public void Show(DateTime first, DateTime last, DateTime today)
    {
        (this.first, this.today) = (first, today);
        slider.Maximum = (last - first).Days;
        slider.Value = (today - first).TotalDays;
        // Setting an equal Value raises no ValueChanged, so Tell is called directly and
        // subscribers hear of a new range even then. Chosen can therefore fire more than once in
        // one Show.
        Tell();
    }

    /// <summary>
    /// The slider keeps its value between 0 and Maximum, so a day outside the range lands on the
    /// nearer end.
    /// </summary>
    public void GoTo(DateTime day) => slider.Value = (day - first).TotalDays;

    private void Tell()
    {
        var day = first.AddDays(slider.Value);
        date.Text = TimeDateHelpers.GetCurrentDateString(day);
        back.IsEnabled = day.Date != today.Date;
        Chosen?.Invoke(day);
    }
}
