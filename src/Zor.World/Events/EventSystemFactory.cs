using System.Reflection;

namespace Zor.World;

/// <summary>Makes events by their kind, new ones and those of a save.</summary>
public static class EventSystemFactory
{
    private static readonly Dictionary<EventTypes, (Type Class, DecisionEventAttribute Kind)> Kinds = typeof(RandomGameEvent)
        .Assembly.GetTypes()
        .Select(type => (Class: type, Kind: type.GetCustomAttribute<DecisionEventAttribute>()!))
        .Where(entry => entry.Kind != null)
        .ToDictionary(entry => entry.Kind.Type);

    /// <summary>Those that begin by themselves. Their order is part of the rules, since each of them draws from the same chance.</summary>
    private static readonly ILookup<TriggerPoint, DecisionEventAttribute> Beginners = Kinds
        .Values.Select(entry => entry.Kind)
        .Where(kind => kind.Begins != TriggerPoint.Instant)
        .OrderBy(kind => kind.Turn)
        .ThenBy(kind => kind.Type)
        .ToLookup(kind => kind.Begins);

    public static List<EventTypes> PlayedTypes => [.. Kinds.Keys.Order()];

    public static bool IsPlayed(EventTypes type) => Kinds.ContainsKey(type);

    /// <summary>Tries everything that can begin at a moment.</summary>
    public static void StartAll(TriggerPoint point)
    {
        foreach (var kind in Beginners[point])
            if (kind.OnceIn == 0 || Game.RandomRange(0, kind.OnceIn) == 0)
                foreach (int player in Create(kind.Type).Occasions)
                    Start(kind.Type, player);
    }

    /// <summary>Lets an event begin, when it can and chance wants it. A manager who was sacked is asked nothing more.</summary>
    /// <param name="type">What is to happen.</param>
    /// <param name="playerID">Whom it is to befall; 0 leaves the choice to the event.</param>
    /// <returns>Null when nothing happens.</returns>
    public static RandomGameEvent? Start(EventTypes type, int playerID = 0) =>
        Game.CurrentUserClub != null && IsPlayed(type) && Create(type) is var made && made.TryBegin(playerID) ? made : null;

    /// <summary>An event to which nothing has happened yet.</summary>
    public static RandomGameEvent Create(EventTypes type)
    {
        if (!Kinds.TryGetValue(type, out var entry))
            throw new NotSupportedException($"Nobody plays events of the kind {type}.");
        var made = (RandomGameEvent)Activator.CreateInstance(entry.Class)!;
        (made.EventID, made.EventName, made.EventStringIdentifier) = ((int)type, entry.Kind.Name, entry.Kind.Identifier);
        return made;
    }
}
