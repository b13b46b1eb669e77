namespace Zor.World;

/// <summary>Makes a class the one that plays a kind of event; nothing else has to know of it.</summary>
/// <param name="type">Each kind has one class.</param>
/// <param name="name">For developers who look into a save.</param>
/// <param name="identifier">Stands in the keys of the texts that belong to this event alone.</param>
[AttributeUsage(AttributeTargets.Class)]
public sealed class DecisionEventAttribute(EventTypes type, string name, string identifier = "") : Attribute
{
    public EventTypes Type => type;

    public string Name => name;

    public string Identifier => identifier;
}
