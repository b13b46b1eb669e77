namespace Zor.World;

/// <summary>Marks the class that plays one kind of event. The class needs no other registration.</summary>
/// <param name="type">The kind of event; each kind has one class.</param>
/// <param name="name">A name for developers who look into a save.</param>
/// <param name="identifier">The part that the keys of the event's own texts share.</param>
[AttributeUsage(AttributeTargets.Class)]
public sealed class DecisionEventAttribute(EventTypes type, string name, string identifier = "") : Attribute
{
    public EventTypes Type => type;

    public string Name => name;

    public string Identifier => identifier;

    /// <summary>The moment at which the event can begin by itself. Instant means that it only begins when a rule starts it.</summary>
    public TriggerPoint Begins { get; set; } = TriggerPoint.Instant;
}
