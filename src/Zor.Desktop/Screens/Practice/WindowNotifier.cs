using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Delivers reminders as messages in the window, as long as it is open.</summary>
public sealed class WindowNotifier : INotifier
{
    private readonly Dictionary<int, DispatcherTimer> waiting = [];

    public void Schedule(int type, TimeSpan delay, string title, string body) =>
        Dispatcher.UIThread.Post(() =>
        {
            Drop(type);
            var timer = new DispatcherTimer { Interval = delay > TimeSpan.Zero ? delay : TimeSpan.FromSeconds(1) };
            timer.Tick += (_, _) =>
            {
                Drop(type);
                ToastController.Instance.ShowToast($"{title}: {body}");
            };
            waiting[type] = timer;
            timer.Start();
        });

    public void Cancel(int type) => Dispatcher.UIThread.Post(() => Drop(type));

    public void Stop()
    {
        foreach (int type in waiting.Keys.ToList())
            Drop(type);
    }

    private void Drop(int type)
    {
        if (waiting.Remove(type, out var timer))
            timer.Stop();
    }
}
