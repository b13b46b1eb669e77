namespace Zor.World;

/// <summary>A step of an event, which comes up at one kind of moment until the event goes on to another.</summary>
public abstract class Node(int id, RandomGameEvent.TriggerPoint triggerType)
{
    public int NodeID => id;

    public RandomGameEvent.TriggerPoint TriggerType => triggerType;

    public abstract void Execute();
}
