using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Five stars that show a number from 0 to 10. Each half of a star is a control of its own, from "Star1" to "Star10".</summary>
public class StarRow : Panel
{
    public static readonly StyledProperty<double> StarsProperty = AvaloniaProperty.Register<StarRow, double>(nameof(Stars));
    public static readonly StyledProperty<double> SizeProperty = AvaloniaProperty.Register<StarRow, double>(nameof(Size), 16);

    private const int Halves = 10;
    private const double Gap = 1;

    static StarRow() => AffectsMeasure<StarRow>(SizeProperty);

    public StarRow()
    {
        for (int i = 1; i <= Halves; i++)
            Children.Add(new StarHalf { IsRight = i % 2 == 0 }.Id("Star" + i));
        FlowDirection = FlowDirection.LeftToRight;
    }

    public double Stars
    {
        get => GetValue(StarsProperty);
        set => SetValue(StarsProperty, value);
    }

    /// <summary>The width and height of a whole star.</summary>
    public double Size
    {
        get => GetValue(SizeProperty);
        set => SetValue(SizeProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property != StarsProperty)
            return;
        double left = Stars;
        foreach (StarHalf half in Children.Cast<StarHalf>())
        {
            half.FillAmount =
                left >= 1 ? 1
                : left >= .5 ? .5
                : 0;
            left--;
        }
        AutomationProperties.SetName(this, (Stars / 2).ToString("0.##", AppState.Culture));
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        base.MeasureOverride(availableSize);
        return new(5 * Size + 4 * Gap, Size);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        for (int i = 0; i < Halves; i++)
            Children[i].Arrange(new Rect(i / 2 * (Size + Gap) + i % 2 * Size / 2, (finalSize.Height - Size) / 2, Size / 2, Size));
        return finalSize;
    }
}
