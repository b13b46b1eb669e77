using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Zor.Desktop;

/// <summary>
/// Sets the action of a button. Each action replaces the one before, so that a button that is filled in again never does two things.
/// </summary>
public static class PressExtensions
{
    private static readonly AttachedProperty<EventHandler<RoutedEventArgs>?> ActionProperty = AvaloniaProperty.RegisterAttached<
        Button,
        EventHandler<RoutedEventArgs>?
    >("Action", typeof(PressExtensions));

    /// <summary>What a press does from now on, in place of what it did.</summary>
    public static void OnPress(this Button button, Action? action)
    {
        if (button.GetValue(ActionProperty) is { } old)
            button.Click -= old;
        // Presses on the buttons inside a card are raised on the card, too, but are not meant for it.
        EventHandler<RoutedEventArgs>? handler =
            action == null
                ? null
                : (_, e) =>
                {
                    if (e.Source == button)
                        action();
                };
        button.SetValue(ActionProperty, handler);
        if (handler != null)
            button.Click += handler;
    }

    /// <summary>Presses a button as the user would.</summary>
    public static void Press(this Button button)
    {
        if (button.IsEffectivelyEnabled)
            button.RaiseEvent(new RoutedEventArgs(Button.ClickEvent, button));
    }
}
