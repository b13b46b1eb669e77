using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>
/// Calls an action on the window's thread again and again. The toolkit's own timer falls silent after an error; this one logs it and goes
/// on.
/// </summary>
public sealed class GameTimer
{
    private readonly DispatcherTimer timer;

    public GameTimer(TimeSpan interval, Action tick)
    {
        timer = new DispatcherTimer { Interval = interval };
        timer.Tick += (_, _) =>
        {
            try
            {
                tick();
            }
            catch (Exception fault)
            {
                Debug.LogException(fault);
            }
        };
    }

    public bool IsRunning => timer.IsEnabled;

    public void Start() => timer.Start();

    public void Stop() => timer.Stop();
}
