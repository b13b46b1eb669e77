using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;

namespace Zor.Desktop;

/// <summary>Drives the clock by the frames that the screen shows, and rests while no routine needs them or nobody can see them.</summary>
public sealed class FrameDriver
{
    private const double Usual = 1 / 60.0;

    /// <summary>
    /// The player's actions after which a frame is drawn. Moving the pointer is not among them: no routine draws anything because of it.
    /// </summary>
    private static readonly RoutedEvent[] deeds =
    [
        InputElement.PointerPressedEvent,
        InputElement.PointerReleasedEvent,
        InputElement.PointerWheelChangedEvent,
        InputElement.KeyDownEvent,
    ];

    private readonly TopLevel window;
    private readonly Routines clock;
    private TimeSpan? last;
    private bool asked;

    public FrameDriver(TopLevel window, Routines clock)
    {
        this.window = window;
        this.clock = clock;
        clock.Woken += Ask;
        window.Closed += (_, _) => clock.Woken -= Ask;
        foreach (var deed in deeds)
            window.AddHandler(deed, (object? _, RoutedEventArgs _) => Ask(), RoutingStrategies.Tunnel, handledEventsToo: true);
        window.PropertyChanged += (_, change) =>
        {
            if (change.Property == Window.WindowStateProperty || change.Property == TopLevel.ClientSizeProperty)
                Ask();
        };
        if (clock.IsBusy)
            Ask();
    }

    /// <summary>Asks for the next frame again after an error has lost one.</summary>
    public void Restart()
    {
        asked = false;
        if (clock.IsBusy)
            Ask();
    }

    private bool IsHidden => window is Window { WindowState: WindowState.Minimized };

    private void Ask()
    {
        if (asked || IsHidden)
            return;
        asked = true;
        window.RequestAnimationFrame(OnFrame);
    }

    private void OnFrame(TimeSpan now)
    {
        asked = false;
        // After a rest there is no frame before this one to measure from.
        double seconds = last is { } before ? (now - before).TotalSeconds : Usual;
        last = now;
        clock.Frame(Math.Max(0, seconds));
        if (clock.IsBusy)
            Ask();
        if (!asked)
            last = null;
    }
}
