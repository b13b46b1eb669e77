using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Does something that the player would have to wait for as soon as he has neither pressed nor moved anything for a while.</summary>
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

    /// <summary>It is not to be done any more.</summary>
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
