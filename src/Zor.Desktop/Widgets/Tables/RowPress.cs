using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>Lets a press anywhere on a row, or Enter, open the item of the row.</summary>
public static class RowPress
{
    public static void OnRowPress<T>(this Control list, Action<T> open)
        where T : class
    {
        list.AddHandler(InputElement.TappedEvent, (_, e) => Open(e));
        // Also handles presses of Enter that the list has already handled.
        list.AddHandler(
            InputElement.KeyDownEvent,
            (_, e) =>
            {
                if (e.Key == Key.Enter)
                    Open(e);
            },
            RoutingStrategies.Bubble,
            handledEventsToo: true
        );

        void Open(RoutedEventArgs e)
        {
            if ((e.Source as Control)?.FindAncestorOfType<ListBoxItem>(includeSelf: true)?.DataContext is not T row)
                return;
            e.Handled = true;
            open(row);
        }
    }
}
