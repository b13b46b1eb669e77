using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Does work that would keep the player waiting. It begins once he has neither pressed nor moved anything for a while.</summary>
sealed class QuietMoment : IDisposable
{
    private static readonly RoutedEvent[] signs =
    [
        InputElement.PointerMovedEvent,
        InputElement.PointerPressedEvent,
        InputElement.PointerWheelChangedEvent,
        InputElement.KeyDownEvent,
    ];

    private static readonly TimeSpan length = TimeSpan.FromSeconds(2);

    private readonly TopLevel window;
    private readonly DispatcherTimer timer = new() { Interval = length };

    public QuietMoment(TopLevel window, Action work)
    {
        this.window = window;
        timer.Tick += (_, _) =>
        {
            Dispose();
            work();
        };
        foreach (var sign in signs)
            window.AddHandler(sign, BeginAnew, RoutingStrategies.Tunnel | RoutingStrategies.Bubble, handledEventsToo: true);
        timer.Start();
    }

    /// <summary>Cancels the work if it has not begun.</summary>
    public void Dispose()
    {
        timer.Stop();
        foreach (var sign in signs)
            window.RemoveHandler(sign, BeginAnew);
    }

    private void BeginAnew(object? sender, RoutedEventArgs e)
    {
        timer.Stop();
        timer.Start();
    }
}
