using System.Collections.Concurrent;
using System.Reflection;

namespace Zor.World;

/// <summary>Everything that can make players glad or unhappy.</summary>
public static class ConcernKinds
{
    private static readonly ConcurrentDictionary<Type, ConcernAttribute> Known = new();

    /// <summary>The classes for which players have no property: they take part by themselves, behind the others.</summary>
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

    /// <summary>One of each for a player. Opening a career makes them for everybody, so it needs no query.</summary>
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
