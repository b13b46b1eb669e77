using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// The panel in a control's template that can show the focus ring. A page has a hundred such panels but needs only one ring, so each ring
/// is made when it is first needed.
/// </summary>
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
