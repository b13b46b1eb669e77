namespace Zor.World;

/// <summary>A step that comes by itself: it looks whether a promise is kept, or what has become of a matter.</summary>
public sealed class PromiseNode(int id, RandomGameEvent.TriggerPoint triggerType, Action evaluatePromise) : Node(id, triggerType)
{
    public override void Execute() => evaluatePromise();
}
