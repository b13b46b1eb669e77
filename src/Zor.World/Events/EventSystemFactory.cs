using System.Reflection;

namespace Zor.World;

/// <summary>Makes events by their kind, both those that begin and those from a save.</summary>
public static class EventSystemFactory
{
    private static readonly Dictionary<EventTypes, (Type Class, DecisionEventAttribute Kind)> Kinds = typeof(RandomGameEvent)
        .Assembly.GetTypes()
        .Select(type => (Class: type, Kind: type.GetCustomAttribute<DecisionEventAttribute>()!))
        .Where(entry => entry.Kind != null)
        .ToDictionary(entry => entry.Kind.Type);

    /// <summary>
    /// The kinds of events that begin by themselves. Their order matters, because all of them draw from the same random numbers.
    /// </summary>
    private static readonly ILookup<TriggerPoint, DecisionEventAttribute> Beginners = Kinds
        .Values.Select(entry => entry.Kind)
        .Where(kind => kind.Begins != TriggerPoint.Instant)
        .OrderBy(kind => kind.Type)
        .ToLookup(kind => kind.Begins);

    public static List<EventTypes> PlayedTypes => [.. Kinds.Keys.Order()];

    public static bool IsPlayed(EventTypes type) => Kinds.ContainsKey(type);

    /// <summary>Tries to start each event that can begin at this moment.</summary>
    public static void StartAll(TriggerPoint point)
    {
        foreach (var kind in Beginners[point])
            Start(kind.Type);
    }

    /// <summary>Starts an event if its conditions and chance allow it. Nothing happens while the user has no club.</summary>
    /// <param name="type">The kind of event.</param>
    /// <param name="playerID">The player whom the event is about; 0 lets the event choose one.</param>
    /// <returns>Null when nothing happens.</returns>
    public static RandomGameEvent? Start(EventTypes type, int playerID = 0) =>
        Game.CurrentUserClub != null && IsPlayed(type) && Create(type) is var made && made.TryBegin(playerID) ? made : null;

    /// <summary>Makes an event that has not begun yet.</summary>
    public static RandomGameEvent Create(EventTypes type)
    {
        if (!Kinds.TryGetValue(type, out var entry))
            throw new NotSupportedException($"Nobody plays events of the kind {type}.");
        var made = (RandomGameEvent)Activator.CreateInstance(entry.Class)!;
        (made.EventID, made.EventName, made.EventStringIdentifier) = ((int)type, entry.Kind.Name, entry.Kind.Identifier);
        return made;
    }
}
