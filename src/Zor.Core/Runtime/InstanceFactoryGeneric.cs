using System.Collections.Concurrent;
using System.Linq.Expressions;

namespace Zor.Core;

/// <summary>Makes objects of a type known at run time through a constructor with up to three known parameters.</summary>
public static class InstanceFactoryGeneric<T1, T2, T3>
{
    private static readonly ConcurrentDictionary<Type, Func<T1, T2, T3, object>> cachedFuncs = new();

    public static object CreateInstance(Type type, T1 arg1, T2 arg2, T3 arg3) => cachedFuncs.GetOrAdd(type, Creator)(arg1, arg2, arg3);

    private static Func<T1, T2, T3, object> Creator(Type type)
    {
        ParameterExpression[] all = [Expression.Parameter(typeof(T1)), Expression.Parameter(typeof(T2)), Expression.Parameter(typeof(T3))];
        var given = Array.FindAll(all, parameter => parameter.Type != typeof(TypeToIgnore));
        var types = Array.ConvertAll(given, parameter => parameter.Type);
        var made =
            type.IsValueType && types.Length == 0
                ? Expression.New(type)
                : Expression.New(
                    type.GetConstructor(types)
                        ?? throw new MissingMethodException($"{type} has no constructor ({string.Join<Type>(", ", types)})"),
                    given
                );
        return Expression.Lambda<Func<T1, T2, T3, object>>(Expression.Convert(made, typeof(object)), all).Compile();
    }
}
