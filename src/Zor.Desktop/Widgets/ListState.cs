using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;

namespace Zor.Desktop;

/// <summary>
/// Adds to all lists what the toolkit lacks: a note while there are no rows, and a mark on the row that the arrow keys reach.
/// </summary>
public static class ListState
{
    public static readonly AttachedProperty<object?> EmptyProperty = AvaloniaProperty.RegisterAttached<ListBox, object?>(
        "Empty",
        typeof(ListState)
    );

    // The toolkit moves the focus to the next row without noting that a key did it, so the mark would be missing.
    static ListState() =>
        InputElement.KeyDownEvent.AddClassHandler<ListBox>(
            (list, press) =>
            {
                if (
                    press.Key is Key.Up or Key.Down or Key.Left or Key.Right or Key.Home or Key.End or Key.PageUp or Key.PageDown
                    && TopLevel.GetTopLevel(list)?.FocusManager?.GetFocusedElement() is ListBoxItem row
                )
                    ((IPseudoClasses)row.Classes).Set(":focus-visible", true);
            },
            RoutingStrategies.Bubble,
            handledEventsToo: true
        );

    public static void SetEmpty(ListBox list, object? value) => list.SetValue(EmptyProperty, value);
}
