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
        // Before the list itself, which would only choose the row.
        list.AddHandler(
            InputElement.KeyDownEvent,
            (_, e) =>
            {
                if (e is { Key: Key.Enter, Source: ListBoxItem })
                    Open(e);
            },
            RoutingStrategies.Tunnel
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
