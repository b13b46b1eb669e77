namespace Zor.World;

/// <summary>A step of an event. It runs at each moment of one kind, until the event goes on to another step.</summary>
public abstract class Node(int id, RandomGameEvent.TriggerPoint triggerType)
{
    public int NodeID => id;

    public RandomGameEvent.TriggerPoint TriggerType => triggerType;

    public abstract void Execute();
}
