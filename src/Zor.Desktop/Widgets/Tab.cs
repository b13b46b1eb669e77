using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>One tab of a strip. <see cref="Waiting"/> is the number of things that wait for the player behind it.</summary>
public class Tab : TabStripItem
{
    public static readonly StyledProperty<string?> WaitingProperty = AvaloniaProperty.Register<Tab, string?>(nameof(Waiting));

    public string? Waiting
    {
        get => GetValue(WaitingProperty);
        set => SetValue(WaitingProperty, value);
    }

    /// <summary>
    /// When the arrow keys move into the strip from elsewhere, the chosen tab gets the focus. The toolkit would choose the nearest one.
    /// </summary>
    protected override void OnGotFocus(FocusChangedEventArgs e)
    {
        if (
            e.NavigationMethod == NavigationMethod.Directional
            && ItemsControl.ItemsControlFromItemContainer(this) is Tabs strip
            && !(e.OldFocusedElement is Visual from && strip.IsVisualAncestorOf(from))
            && strip.ContainerFromIndex(strip.SelectedIndex) is { } chosen
            && chosen != this
        )
        {
            e.Handled = true;
            chosen.Focus(NavigationMethod.Directional);
            return;
        }
        base.OnGotFocus(e);
    }
}
