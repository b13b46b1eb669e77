using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>
/// What the dialogs that present prizes share: they fill the window, and a press anywhere skips to the end of a running animation.
/// </summary>
public abstract class AwardShow : Panel
{
    private Routine? running;
    private Action<double> move = _ => { };

    protected bool Compact => Stage.GetCompact(this);

    /// <summary>Animates a part of the show.</summary>
    /// <param name="step">Draws the part at a progress from 0 to 1.</param>
    protected void Play(double seconds, Action<double> step)
    {
        move = step;
        if (Motion.Less)
            step(1);
        else
            running = Routines.Current.Animate(seconds, Easing.In, step, this);
    }

    /// <summary>The space bar leads on, as on every page.</summary>
    protected override void OnLoaded(RoutedEventArgs e)
    {
        base.OnLoaded(e);
        this.GetVisualDescendants().OfType<CornerButton>().First().Focus();
    }

    /// <summary>Called when the user presses beside all buttons while nothing moves.</summary>
    protected virtual void OnNext() { }

    protected override void OnPointerPressed(PointerPressedEventArgs e)
    {
        base.OnPointerPressed(e);
        if (running is { IsRunning: true })
        {
            running.Stop();
            move(1);
        }
        else
        {
            OnNext();
        }
    }
}
