namespace Zor.World;

/// <summary>A step that runs without an answer from the user. It checks whether he has kept a promise, or how a matter has ended.</summary>
public sealed class PromiseNode(int id, RandomGameEvent.TriggerPoint triggerType, Action evaluatePromise) : Node(id, triggerType)
{
    public override void Execute() => evaluatePromise();
}
