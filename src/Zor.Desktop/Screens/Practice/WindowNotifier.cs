using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Delivers reminders as messages in the window. Those that came due while it was closed wait for it.</summary>
public sealed class WindowNotifier : INotifier
{
    private const string Setting = "reminders";

    private static readonly TimeSpan Step = TimeSpan.FromSeconds(20);

    private readonly DispatcherTimer clock = new() { Interval = Step };
    private readonly List<Reminder> waiting = StoredSettingSerializer.Load<List<Reminder>>(Setting) ?? [];

    public WindowNotifier()
    {
        clock.Tick += (_, _) => Deliver();
        clock.Start();
    }

    public void Schedule(int type, TimeSpan delay, string title, string body)
    {
        long due = (CustomerDataController.ServerTime + delay).ToTimestamp();
        Change(() =>
        {
            waiting.RemoveAll(reminder => reminder.Type == type);
            waiting.Add(
                new Reminder
                {
                    Type = type,
                    Due = due,
                    Title = title,
                    Body = body,
                }
            );
        });
    }

    public void Cancel(int type) => Change(() => waiting.RemoveAll(reminder => reminder.Type == type));

    public void Stop() => clock.Stop();

    /// <summary>Shows one due reminder at a time, so that the user can read them all.</summary>
    private void Deliver()
    {
        long now = CustomerDataController.ServerTime.ToTimestamp();
        if (waiting.Find(reminder => reminder.Due <= now) is not { } due)
            return;
        ToastController.Instance.ShowToast(Written.Named(due.Title, due.Body));
        AnalyticsController.LogEvent(
            "notificationOpenedAndroid",
            ("notificationID", due.Type),
            ("title", due.Title),
            ("triggerTime", NotificationController.GetDateTimeStringFormat(CustomerDataController.ToDateTime(due.Due))),
            ("openedTime", NotificationController.GetDateTimeStringFormat(CustomerDataController.ServerTime))
        );
        Cancel(due.Type);
    }

    // Posted, because the calendar's worker thread sets reminders too.
    private void Change(Action change) =>
        Dispatcher.UIThread.Post(() =>
        {
            // Practice mode has ended in the meantime, and the settings now belong to the other account.
            if (!clock.IsEnabled)
                return;
            change();
            StoredSettingSerializer.Save(Setting, waiting);
        });
}
