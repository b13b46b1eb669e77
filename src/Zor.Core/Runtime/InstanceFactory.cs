using System.Collections.Concurrent;
using System.Reflection;

namespace Zor.Core;

/// <summary>Creates objects of a type that is only known at run time. The constructor is only searched for once for each type.</summary>
public static class InstanceFactory
{
    private static readonly ConcurrentDictionary<(Type type, Type, Type, Type), Func<Type, object?[], object>> cachedFuncs = new();

    private static readonly MethodInfo General = Array.Find(
        typeof(InstanceFactory).GetMethods(BindingFlags.Public | BindingFlags.Static),
        method => method.Name == nameof(CreateInstance) && method.GetParameters().Length == 4
    )!;

    public static object CreateInstance(Type type) =>
        InstanceFactoryGeneric<TypeToIgnore?, TypeToIgnore?, TypeToIgnore?>.CreateInstance(type, null, null, null);

    public static object CreateInstance<T>(Type type, T arg1) =>
        InstanceFactoryGeneric<T, TypeToIgnore?, TypeToIgnore?>.CreateInstance(type, arg1, null, null);

    public static object CreateInstance<T1, T2>(Type type, T1 arg1, T2 arg2) =>
        InstanceFactoryGeneric<T1, T2, TypeToIgnore?>.CreateInstance(type, arg1, arg2, null);

    public static object CreateInstance<T1, T2, T3>(Type type, T1 arg1, T2 arg2, T3 arg3) =>
        InstanceFactoryGeneric<T1, T2, T3>.CreateInstance(type, arg1, arg2, arg3);

    /// <summary>
    /// Finds the constructor by the types of the arguments. If one of them is null, or there are more than three, .NET chooses the
    /// constructor.
    /// </summary>
    public static object CreateInstance(Type type, object?[]? args)
    {
        if (args == null)
            return CreateInstance(type);
        if (args.Length > 3 || args.Contains(null))
            return Activator.CreateInstance(type, args)!;
        return cachedFuncs.GetOrAdd((type, TypeOf(0), TypeOf(1), TypeOf(2)), Creator)(type, args);

        Type TypeOf(int i) => i < args.Length ? args[i]!.GetType() : typeof(TypeToIgnore);
    }

    private static Func<Type, object?[], object> Creator((Type type, Type first, Type second, Type third) key)
    {
        var make = General.MakeGenericMethod(key.first, key.second, key.third);
        return (type, args) =>
        {
            var all = new object?[4];
            all[0] = type;
            args.CopyTo(all, 1);
            return make.Invoke(null, BindingFlags.DoNotWrapExceptions, null, all, null)!;
        };
    }
}
