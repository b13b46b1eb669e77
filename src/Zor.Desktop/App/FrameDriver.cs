using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Drives the clock by the frames that the screen shows, and rests while no routine runs.</summary>
public sealed class FrameDriver
{
    private const double Usual = 1 / 60.0;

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
        if (clock.IsBusy)
            Ask();
    }

    /// <summary>Asks anew after a frame that was lost.</summary>
    public void Restart()
    {
        asked = false;
        if (clock.IsBusy)
            Ask();
    }

    private void Ask()
    {
        if (asked)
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
        else
            last = null;
    }
}
