namespace Zor.World;

/// <remarks>Messages that wait for their day, the earliest first.</remarks>
public partial class Game
{
    private const int NewSeasonMessage = 17;

    public List<ScheduledMessage> g_scheduledMessages { get; set; } = [];

    /// <summary>Stores a message for a later date, ahead of the messages that are due at the same time.</summary>
    public void ScheduleMessage(object[] msgTypeAndParams, DateTime date)
    {
        int place = g_scheduledMessages.FindIndex(waiting => waiting.date >= date);
        g_scheduledMessages.Insert(place < 0 ? g_scheduledMessages.Count : place, new ScheduledMessage(msgTypeAndParams, date));
        g_nextScheduledMessageDate = g_scheduledMessages[0].date;
    }

    public void sendScheduledMessages()
    {
        if (g_scheduledMessages.Count == 0 || g_nextScheduledMessageDate > CurrentDate)
            return;
        int due = g_scheduledMessages.FindIndex(waiting => waiting.date > CurrentDate);
        var sent = g_scheduledMessages.GetRange(0, due < 0 ? g_scheduledMessages.Count : due);
        DoForEach(
            "scheduled message",
            sent,
            message =>
            {
                int type = Convert.ToInt32(message.typeAndParams[0], CultureInfo.InvariantCulture);
                Messages.Add(type, [.. type == NewSeasonMessage ? message.typeAndParams.Skip(1).Take(2) : message.typeAndParams.Skip(1)]);
            }
        );
        g_scheduledMessages.RemoveRange(0, sent.Count);
        g_nextScheduledMessageDate = g_scheduledMessages.Count > 0 ? g_scheduledMessages[0].date : DateTime.MinValue;
    }
}
