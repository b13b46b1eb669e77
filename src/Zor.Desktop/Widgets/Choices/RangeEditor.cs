using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Sets a lowest and a highest value in steps. Each one pushes the other along, so that they never cross.</summary>
public class RangeEditor : StackPanel
{
    private readonly TextBlock title = new() { Classes = { "t2", "name" } },
        range = new() { Classes = { "bold" }, HorizontalAlignment = HorizontalAlignment.Right };
    private readonly Slider low = new(),
        high = new();
    private readonly Func<double, string> write;
    private bool silent;

    public RangeEditor(string name, double minimum, double maximum, double step = 1, Func<double, string>? write = null)
    {
        this.write = write ?? (value => value.ToString(AppState.Culture));
        Step = step;
        title.Text = name;
        Grid.SetColumn(range, 1);
        Children.Add(new Grid { ColumnDefinitions = new ColumnDefinitions("*,Auto"), Children = { title, range } });
        Children.Add(End(low, name, "range-least", minimum, maximum));
        Children.Add(End(high, name, "range-most", minimum, maximum));
        Set(minimum, maximum);
    }

    /// <summary>Raised when the user has moved one of the two.</summary>
    public event Action<double, double>? Changed;

    public double Step { get; }

    public double Lower => low.Value;

    public double Upper => high.Value;

    /// <summary>Shows a range without raising <see cref="Changed"/>.</summary>
    public void Set(double lower, double upper)
    {
        silent = true;
        low.Value = lower;
        high.Value = Math.Max(lower, upper);
        silent = false;
        Write();
    }

    private Grid End(Slider slider, string of, TextKey end, double minimum, double maximum)
    {
        string name = Written.List([of, Translation.GetText(end)]);
        (slider.Minimum, slider.Maximum, slider.SmallChange, slider.LargeChange, slider.TickFrequency, slider.IsSnapToTickEnabled) = (
            minimum,
            maximum,
            Step,
            Step * 5,
            Step,
            true
        );
        slider.Margin = new Thickness(12, 0);
        AutomationProperties.SetName(slider, name);
        slider.ValueChanged += (_, _) => Push(slider);
        Grid.SetColumn(slider, 1);
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("Auto,*,Auto"),
            Margin = new Thickness(0, 8, 0, 0),
            Children = { Stepper("Minus", name, -1, slider, 0), slider, Stepper("Plus", name, 1, slider, 2) },
        };
    }

    private RepeatButton Stepper(string icon, string of, int direction, Slider slider, int column)
    {
        var button = new RepeatButton
        {
            Classes = { "icon", "small" },
            Content = new GameIcon { Icon = icon, Size = 18 },
            [Grid.ColumnProperty] = column,
        };
        AutomationProperties.SetName(button, Written.Named(of, Translation.GetText(direction < 0 ? "range-less" : "range-more")));
        button.Click += (_, _) => slider.Value += direction * Step;
        return button;
    }

    private void Push(Slider moved)
    {
        if (silent)
            return;
        silent = true;
        if (moved == low && high.Value < low.Value)
            high.Value = low.Value;
        else if (moved == high && low.Value > high.Value)
            low.Value = high.Value;
        silent = false;
        Write();
        Changed?.Invoke(Lower, Upper);
    }

    private void Write()
    {
        var (least, most) = (write(Lower), write(Upper));
        range.Text = least == most ? most : Written.Range(least, most);
    }
}
