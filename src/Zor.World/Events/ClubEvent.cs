namespace Zor.World;

/// <summary>An event about the user or his club as a whole.</summary>
public abstract class ClubEvent : RandomGameEvent
{
    /// <summary>Whether the event can begin now.</summary>
    protected abstract bool EventCriteria();

    protected override bool ShouldTrigger() => EventCriteria();
}
