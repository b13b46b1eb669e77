namespace Zor.World;

/// <summary>Plans reminders, if there is a service that sends them.</summary>
public static class NotificationController
{
    public const int TYPE_FREE_PACK_4_HOURS = 1;
    public const int TYPE_NEXT_MATCH_12_HOURS = 101;
    public const int TYPE_TRANSFER_WINDOW_OPEN = 301;
    public const int TYPE_TRANSFER_WINDOW_CLOSING = 302;
    public const int TYPE_NEW_OFFER_12 = 401;

    private const string FirstTime = "HasScheduledNotifications";
    private const int OfferHours = 12,
        TransferWindowHours = 6;

    private static readonly int[] FreePackHours = [4, 12, 24];

    private static readonly int[] NextMatchHours = [12, 24, 48, 72];

    public static void CancelNotificationByType(int type) => OnlineServices.Notifier?.Cancel(type);

    public static void ScheduleNotification(TimeSpan delay, string title, string body, int type)
    {
        if (OnlineServices.Notifier is not { } notifier)
            return;
        notifier.Schedule(type, delay, title, body);
        var now = CustomerDataController.ServerTime;
        AnalyticsController.LogEvent(
            "notificationScheduled",
            ("notificationID", type),
            ("title", title),
            ("scheduledTime", GetDateTimeStringFormat(now)),
            ("triggerTime", GetDateTimeStringFormat(now + delay))
        );
    }

    public static string GetDateTimeStringFormat(DateTime time) => time.ToString("dd/MM/yy HH:mm:ss", CultureInfo.InvariantCulture);

    /// <summary>Reminds the user that his club can buy players again.</summary>
    public static void TransferWindowOpened()
    {
        AnalyticsController.LogEvent("transferWindowOpen", EventParam.SaveID);
        RemindOfTransfers("push-notification-transfer-window-open-1", TYPE_TRANSFER_WINDOW_OPEN);
    }

    /// <summary>Reminds the user that only a few days are left to buy players.</summary>
    public static void TransferDeadlineApproaching() =>
        RemindOfTransfers("push-notification-transfer-deadline", TYPE_TRANSFER_WINDOW_CLOSING);

    /// <summary>Cancels the reminders about transfers, since the time for them is over.</summary>
    public static void TransferWindowShut()
    {
        AnalyticsController.LogEvent("transferWindowShut", EventParam.SaveID);
        CancelNotificationByType(TYPE_TRANSFER_WINDOW_OPEN);
        CancelNotificationByType(TYPE_TRANSFER_WINDOW_CLOSING);
    }

    /// <summary>Plans the first reminders for somebody who has just begun to play.</summary>
    public static void ScheduleNotificationsForFirstTime()
    {
        if (Settings.GetInt(FirstTime) != 0)
            return;
        Settings.SetInt(FirstTime, 1);
        ScheduleFreePackNotification();
        ScheduleNotification(
            TimeSpan.FromHours(OfferHours),
            Constants.GameNameLong,
            Translation.GetText("push-notification-special-offer-2"),
            TYPE_NEW_OFFER_12
        );
    }

    /// <summary>Reminds the user of the next free pack.</summary>
    public static void ScheduleFreePackNotification()
    {
        for (int i = 0; i < FreePackHours.Length; i++)
            ScheduleNotification(
                TimeSpan.FromHours(FreePackHours[i]),
                Translation.GetText("free-bonus"),
                Translation.GetText("you-have-a-free-pack"),
                TYPE_FREE_PACK_4_HOURS + i
            );
    }

    private static void RemindOfTransfers(TextKey text, int type) =>
        ScheduleNotification(TimeSpan.FromHours(TransferWindowHours), Constants.GameNameLong, Translation.GetText(text), type);

    /// <summary>Reminds the user of his next match, less and less often.</summary>
    [TextFamily("push-notification-next-match-", "1..4")]
    public static void ScheduleNextMatchReminders(string club, string opponent)
    {
        for (int i = 0; i < NextMatchHours.Length; i++)
            ScheduleNotification(
                TimeSpan.FromHours(NextMatchHours[i]),
                Constants.GameNameLong,
                Translation.GetText($"push-notification-next-match-{i + 1}", ("YourClub", club), ("ClubName", opponent)),
                TYPE_NEXT_MATCH_12_HOURS + i
            );
    }
}
