using Avalonia;

namespace Zor.Desktop;

/// <summary>Work that goes on over several frames; see <see cref="Routines"/>.</summary>
public sealed class Routine
{
    private readonly Routines clock;
    private readonly IEnumerator<Wait> steps;
    private readonly Visual? owner;
    private double due;

    internal Routine(Routines clock, IEnumerator<Wait> steps, Visual? owner)
    {
        this.clock = clock;
        this.steps = steps;
        this.owner = owner;
        if (owner != null)
            owner.DetachedFromVisualTree += OnDetached;
    }

    public bool IsRunning { get; private set; } = true;

    internal bool AtEnd => steps.Current.AtEnd;

    internal bool IsResting => steps.Current.IsRest;

    internal bool IsDue => steps.Current.IsOver(clock, due);

    public void Stop()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        if (owner != null)
            owner.DetachedFromVisualTree -= OnDetached;
    }

    internal void Step()
    {
        try
        {
            if (steps.MoveNext())
                due = steps.Current.Due(clock);
            else
                Stop();
        }
        catch (Exception error)
        {
            // One broken animation must not stop the clock for all others.
            Stop();
            Debug.LogException(error);
        }
    }

    private void OnDetached(object? sender, VisualTreeAttachmentEventArgs e) => Stop();
}
