using System.Collections.Concurrent;
using System.Reflection;

namespace Zor.World;

/// <summary>Finds all classes with a <see cref="ConcernAttribute"/>.</summary>
public static class ConcernKinds
{
    private static readonly ConcurrentDictionary<Type, ConcernAttribute> Known = new();

    /// <summary>The concerns for which players have no property of their own. They are handled after the others, in lists.</summary>
    internal static List<Type> Unnamed { get; } =
    [
        .. typeof(PlayerConcern)
            .Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(PlayerConcern)))
            .Except(Named<PlayerConcernsManager>())
            .Except(Named<PlayerConcernsManagedClub>())
            .OrderBy(type => Of(type).Type),
    ];

    public static ConcernAttribute Of(Type concern) =>
        Known.GetOrAdd(
            concern,
            type =>
                type.GetCustomAttribute<ConcernAttribute>()
                ?? throw new InvalidOperationException($"{type.Name} does not say with [Concern] what it is.")
        );

    /// <summary>Creates one of each for a player. It uses no query, because opening a career creates them for every player.</summary>
    internal static PlayerConcern[] MakeUnnamed(bool onlyAtUserClub)
    {
        var made = new PlayerConcern[Unnamed.Count];
        int count = 0;
        foreach (var type in Unnamed)
            if (Of(type).OnlyAtUserClub == onlyAtUserClub)
                made[count++] = (PlayerConcern)Activator.CreateInstance(type)!;
        return made[..count];
    }

    private static IEnumerable<Type> Named<T>() => typeof(T).GetProperties().Select(property => property.PropertyType);
}
