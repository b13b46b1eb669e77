namespace Zor.World;

/// <summary>Lets the events of the user's club begin and go on.</summary>
[Pending("Decision events: nothing happens, and each moment is only logged.")]
public sealed class EventSystemController
{
    /// <summary>The events that are under way.</summary>
    public List<RandomGameEvent> PooledEvents { get; set; } = [];

    /// <summary>The id of a message that wants the user's answer.</summary>
    public static int? UnansweredMessage => null;

    public static void TriggerEvents(RandomGameEvent.TriggerPoint point) => DebugZor.Log($"Events of {point}: none.");

    /// <summary>After the user has lost his job or taken another.</summary>
    public static void ForgetEvents()
    {
    }

    public static void UpdateMatchSpecificEvents(Fixture fixture)
    {
    }
}
