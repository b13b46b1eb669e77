using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A player's condition: a bar in its colour with the number, and an icon where there is room.</summary>
public class ConditionBar : DockPanel
{
    public static readonly StyledProperty<float> FitnessProperty = AvaloniaProperty.Register<ConditionBar, float>(nameof(Fitness), -1);

    private readonly FillBar bar = new FillBar { VerticalAlignment = VerticalAlignment.Center }.Id("Filled");
    private readonly GameIcon icon = new GameIcon
    {
        Icon = "HeartPulse",
        Size = 20,
        Margin = new Thickness(0, 0, 8, 0),
        IsVisible = false,
    }.Id("Image");
    private readonly TextBlock number = new TextBlock
    {
        VerticalAlignment = VerticalAlignment.Center,
        TextAlignment = Avalonia.Media.TextAlignment.End,
        Width = 48,
    }.Id("Value");

    public ConditionBar()
    {
        SetDock(icon, Dock.Left);
        SetDock(number, Dock.Right);
        Children.Add(icon);
        Children.Add(number);
        Children.Add(new Panel { Children = { bar } }.Id("BG"));
    }

    /// <summary>From 0 to 100.</summary>
    public float Fitness
    {
        get => GetValue(FitnessProperty);
        set => SetValue(FitnessProperty, value);
    }

    public bool HasIcon
    {
        get => icon.IsVisible;
        set => icon.IsVisible = value;
    }

    public bool HasNumber
    {
        get => number.IsVisible;
        set => number.IsVisible = value;
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property != FitnessProperty)
            return;
        bar.FillAmount = Fitness / 100;
        bar.Fill = icon.Foreground = Bands.Fitness(Fitness);
        number.Text = Written.Percent(Fitness, "0");
    }
}
