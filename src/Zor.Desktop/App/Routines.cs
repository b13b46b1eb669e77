using Avalonia;

namespace Zor.Desktop;

/// <summary>
/// The one clock of the window, on which routines take their steps. The screen drives it, or a test, which can let time pass faster.
/// </summary>
public sealed class Routines
{
    /// <summary>A wait is over when less than this is left of it, since sums of frame times are never quite round.</summary>
    internal const double Grain = 1e-6;

    private readonly List<Routine> running = [];

    public static Routines Current { get; set; } = new();

    /// <summary>Raised when there is work again after a rest, so that frames are drawn again.</summary>
    public event Action? Woken;

    /// <summary>Seconds of game time, and of real time.</summary>
    public double Time { get; private set; }
    public double RealTime { get; private set; }

    /// <summary>Length of the frame under way, in game time and in real time.</summary>
    public float FrameTime { get; private set; }
    public float RealFrameTime { get; private set; }

    /// <summary>0 stops game time, while real time goes on.</summary>
    public float Speed { get; set; } = 1f;

    /// <summary>Whether any routine needs frames.</summary>
    public bool IsBusy => running.Exists(routine => !routine.IsResting);

    /// <summary>
    /// Starts a routine: its first part runs at once, the rest frame by frame until it ends, is stopped, or its owner leaves the window.
    /// </summary>
    public Routine Start(IEnumerable<Wait> steps, Visual? owner = null)
    {
        bool wasIdle = !IsBusy;
        var routine = new Routine(this, steps.GetEnumerator(), owner);
        routine.Step();
        if (routine.IsRunning)
        {
            running.Add(routine);
            if (wasIdle && IsBusy)
                Woken?.Invoke();
        }
        return routine;
    }

    /// <summary>Runs an action after a while of game time.</summary>
    public Routine After(double seconds, Action action, Visual? owner = null)
    {
        return Start(Steps(), owner);

        IEnumerable<Wait> Steps()
        {
            yield return Wait.Seconds(seconds);
            action();
        }
    }

    /// <summary>Moves from 0 to 1 in real time, easing as given, and calls the action with each value. 1 is always reached.</summary>
    public Routine Animate(double seconds, Func<double, double> ease, Action<double> set, Visual? owner = null, Action? done = null)
    {
        return Start(Steps(), owner);

        IEnumerable<Wait> Steps()
        {
            set(ease(0));
            for (double past = 0; past < seconds; )
            {
                yield return Wait.NextFrame;
                past += RealFrameTime;
                set(ease(Math.Min(1, past / seconds)));
            }
            done?.Invoke();
        }
    }

    /// <summary>Lets a frame pass that took so many real seconds.</summary>
    public void Frame(double seconds)
    {
        RealFrameTime = (float)seconds;
        FrameTime = RealFrameTime * Speed;
        RealTime += seconds;
        Time += seconds * Speed;
        Step(atEnd: false);
        Step(atEnd: true);
        running.RemoveAll(routine => !routine.IsRunning);
    }

    private void Step(bool atEnd)
    {
        // Steps may start or stop other routines; the new ones wait for their next turn.
        foreach (var routine in running.ToArray())
        {
            if (routine.IsRunning && routine.AtEnd == atEnd && routine.IsDue)
                routine.Step();
        }
    }
}
