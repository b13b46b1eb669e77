namespace Zor.Tools;

/// <summary>Lists that fill themselves: a new kind is one class, and nothing else changes.</summary>
public static class Kinds
{
    /// <summary>One of each class that is such a thing, by name.</summary>
    public static T[] Of<T>() =>
        [
            .. typeof(T)
                .Assembly.GetTypes()
                .Where(type => type.IsClass && !type.IsAbstract && type.IsAssignableTo(typeof(T)))
                .OrderBy(type => type.Name, StringComparer.Ordinal)
                .Select(type => (T)Activator.CreateInstance(type)!),
        ];
}
