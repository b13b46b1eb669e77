using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>What the shows of prizes have in common: they fill the window, and a press anywhere brings the end of what is moving.</summary>
public abstract class AwardShow : Panel
{
    private Routine? running;
    private Action<double> move = _ => { };

    protected bool Compact => Stage.GetCompact(this);

    /// <summary>Goes through a part of the show.</summary>
    /// <param name="step">Takes how much of it is over, from 0 to 1.</param>
    protected void Play(double seconds, Action<double> step)
    {
        move = step;
        if (Motion.Less)
            step(1);
        else
            running = Routines.Current.Animate(seconds, Easing.In, step, this);
    }

    /// <summary>A press beside all buttons while nothing moves.</summary>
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
