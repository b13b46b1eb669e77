using Avalonia;
using Avalonia.Controls;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>
/// Marks the control that has the keyboard focus. The ring is two units wide and two away from the control, or inside it where it would be
/// cut off. A <see cref="RingedPanel"/> shows it; the pointer never does.
/// </summary>
public class FocusRing : Border
{
    private const double Reach = 4;

    public static readonly Thickness Outside = new(-Reach);
    public static readonly CornerRadius Corners = new(7);

    private bool isInside;

    static FocusRing()
    {
        BorderThicknessProperty.OverrideDefaultValue<FocusRing>(new Thickness(2));
        BorderBrushProperty.OverrideDefaultValue<FocusRing>(Paint.Bib);
        CornerRadiusProperty.OverrideDefaultValue<FocusRing>(Corners);
        MarginProperty.OverrideDefaultValue<FocusRing>(Outside);
        IsVisibleProperty.OverrideDefaultValue<FocusRing>(false);
        IsHitTestVisibleProperty.OverrideDefaultValue<FocusRing>(false);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        // The marked control may be new and not have its place yet.
        if (change.Property == IsVisibleProperty && IsVisible)
            Dispatcher.UIThread.Post(KeepInSight, DispatcherPriority.Loaded);
    }

    private void KeepInSight()
    {
        if (!isInside && Margin != Outside)
            return;
        isInside = IsCutOff();
        ClearValue(BorderBrushProperty);
        if (isInside && Marked is Button button && button.Background == Paint.Bib)
            // On a button of its own colour, the ring could not be seen.
            (Margin, ZIndex, BorderBrush) = (button.BorderThickness + new Thickness(Reach), 1, Paint.Ink);
        else if (isInside)
            (Margin, ZIndex) = (default, 1);
        else
        {
            ClearValue(MarginProperty);
            ClearValue(ZIndexProperty);
        }
    }

    /// <summary>The control that has the focus. Its template holds the panel around the ring.</summary>
    private object? Marked => (Parent as Control)?.TemplatedParent;

    private bool IsCutOff() =>
        this.GetVisualParent() is { } marked
        && marked
            .GetVisualAncestors()
            .Any(around =>
                around.ClipToBounds
                && marked.TransformToVisual(around) is { } place
                && !new Rect(around.Bounds.Size).Contains(new Rect(marked.Bounds.Size).Inflate(Reach).TransformToAABB(place))
            );
}
