using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The ground of a template that can show the keyboard's place. A page has a hundred of them and one ring, so that is made when it is needed.</summary>
public class RingedPanel : Panel
{
    public static readonly StyledProperty<bool> HasRingProperty = AvaloniaProperty.Register<RingedPanel, bool>(nameof(HasRing));

    private FocusRing? ring;

    public bool HasRing
    {
        get => GetValue(HasRingProperty);
        set => SetValue(HasRingProperty, value);
    }

    public Thickness RingMargin { get; set; } = FocusRing.Outside;

    public CornerRadius RingCorners { get; set; } = FocusRing.Corners;

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property != HasRingProperty)
            return;
        if (ring == null)
            Children.Add(ring = new FocusRing { Margin = RingMargin, CornerRadius = RingCorners });
        ring.IsVisible = HasRing;
    }
}
