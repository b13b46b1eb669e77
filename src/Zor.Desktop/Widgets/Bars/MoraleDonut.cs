using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A player's morale from 0 to 10 as a ring, with an arrow that shows the same.</summary>
public class MoraleDonut : Decorator
{
    public static readonly StyledProperty<int> MoraleProperty = AvaloniaProperty.Register<MoraleDonut, int>(nameof(Morale), -1);

    private readonly Donut donut = new Donut().Id("Donut");
    private readonly GameIcon arrow = new GameIcon
    {
        Size = 20,
        HorizontalAlignment = HorizontalAlignment.Center,
        VerticalAlignment = VerticalAlignment.Center,
    }.Id("Image");

    public MoraleDonut()
    {
        Width = Height = 40;
        donut.Child = arrow;
        Child = donut;
    }

    public int Morale
    {
        get => GetValue(MoraleProperty);
        set => SetValue(MoraleProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property != MoraleProperty)
            return;
        float fill = Morale / 10f;
        donut.FillAmount = fill;
        donut.Fill = arrow.Foreground = Bands.Ring(fill);
        arrow.Icon = Bands.MoraleArrow(Morale);
    }
}
