namespace Zor.World;

/// <summary>Lets the events of the user's club begin and go on.</summary>
[Pending("Decision events: nothing happens, and each moment is only logged.")]
public sealed class EventSystemController
{
    /// <summary>The events that are under way.</summary>
    public List<RandomGameEvent> PooledEvents { get; set; } = [];

    /// <summary>The id of a message that wants the user's answer.</summary>
    public static int? UnansweredMessage => null;

    /// <summary>The event that a message belongs to, while it is under way.</summary>
    public RandomGameEvent? EventOf(Message message)
    {
        var (isEvent, id) = message.Player.IsEventType ? (true, message.Player.EventID) : message.IsEventType ? (true, message.EventID) : (message.Club.IsEventType, message.Club.EventID);
        return isEvent ? PooledEvents.Find(running => running.EventID == id && (!message.Player.IsEventType || running.Int1 == message.Player.PlayerId)) : null;
    }

    /// <summary>The user has chosen one of the answers of an event; it is written down, and nothing comes of it.</summary>
    public static void Answer(RandomGameEvent running, Message message, int option)
    {
        MessageChain.UpdateMessage(message, null, running.StoredOptionTexts[running.StoredOptionIDs.IndexOf(option)], false);
        TasklistManager.RemoveTask(TaskType.RandomGameEvent);
    }

    public static void TriggerEvents(RandomGameEvent.TriggerPoint point) => DebugZor.Log($"Events of {point}: none.");

    /// <summary>After the user has lost his job or taken another.</summary>
    public static void ForgetEvents()
    {
    }

    public static void UpdateMatchSpecificEvents(Fixture fixture)
    {
    }
}
