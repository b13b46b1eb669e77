namespace Zor.Tools;

/// <summary>Finds all classes of a kind. To add one, it is enough to write the class.</summary>
public static class Kinds
{
    /// <summary>Creates one object of each class that implements a type, sorted by name.</summary>
    public static T[] Of<T>() =>
        [
            .. typeof(T)
                .Assembly.GetTypes()
                .Where(type => type.IsClass && !type.IsAbstract && type.IsAssignableTo(typeof(T)))
                .OrderBy(type => type.Name, StringComparer.Ordinal)
                .Select(type => (T)Activator.CreateInstance(type)!),
        ];
}
