namespace Zor.World;

/// <summary>Reminders at a later hour, where somebody delivers them.</summary>
public static class NotificationController
{
    private const int NextMatch = 100;

    private static readonly TimeSpan BeforeNextMatch = TimeSpan.FromHours(1);

    public static void CancelNotificationByType(int type) => OnlineServices.Notifier?.Cancel(type);

    public static void ScheduleNotification(TimeSpan delay, string title, string body, int type) =>
        OnlineServices.Notifier?.Schedule(type, delay, title, body);

    public static void ScheduleNextMatchReminders(string club, string opponent) =>
        OnlineServices.Notifier?.Schedule(
            NextMatch,
            BeforeNextMatch,
            Translation.GetText("next-match"),
            Translation.GetText("next-match-waits", ("Home", club), ("Away", opponent))
        );
}
