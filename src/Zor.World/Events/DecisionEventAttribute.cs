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

    /// <summary>When it can begin by itself. At once means that it waits for a rule that starts it.</summary>
    public TriggerPoint Begins { get; set; } = TriggerPoint.Instant;

    /// <summary>Once in how many such moments it is tried; 0 for each.</summary>
    public int OnceIn { get; set; }

    /// <summary>Of those that begin at the same moment, lower turns are tried first, and then lower types.</summary>
    public int Turn { get; set; }
}
