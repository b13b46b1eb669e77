using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>Makes whole rows of a list or table open what they show, by a press or by Enter.</summary>
public static class RowPress
{
    public static void OnRowPress<T>(this Control list, Action<T> open)
        where T : class
    {
        list.AddHandler(InputElement.TappedEvent, (_, e) => Open(e));
        // The list takes Enter for itself.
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
