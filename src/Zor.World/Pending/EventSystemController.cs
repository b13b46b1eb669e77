namespace Zor.World;

/// <summary>Lets the events of the user's club begin and go on.</summary>
[Pending("Decision events: nothing happens, and each moment is only logged.")]
public static class EventSystemController
{
    public static void TriggerEvents(RandomGameEvent.TriggerPoint point) => DebugZor.Log($"Events of {point}: none.");

    public static void UpdateMatchSpecificEvents(Fixture fixture)
    {
    }
}
