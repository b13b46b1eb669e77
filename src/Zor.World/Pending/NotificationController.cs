/*
 * Writes each reminder to the debug log and keeps no record of it, so cancelling a type is only
 * one more line there.
 */
namespace Zor.World;

/// <summary>Reminds the user of the game while it is closed.</summary>
[Pending("Reminders outside the game: they are only logged.")]
public static class NotificationController
{
    public static void CancelNotificationByType(int type) => DebugZor.Log($"Reminder {type} cancelled.");

    /// <summary>
    /// TotalHours covers the whole span: a day and six hours reads 30 hours.
    /// </summary>
    public static void ScheduleNotification(TimeSpan delay, string title, string body, int type) =>
        DebugZor.Log($"Reminder {type} in {delay.TotalHours:0} hours: {title}: {body}");

    public static void ScheduleNextMatchReminders(string club, string opponent) => DebugZor.Log($"Reminder of {club} v {opponent}.");
}
