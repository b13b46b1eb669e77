namespace Zor.Core;

/// <summary>An object made when first asked for, and not again after it has been destroyed.</summary>
public abstract class Singleton<T>
    where T : Singleton<T>, new()
{
    private static readonly Lock _lock = new();
    private static T? _instance;
    private static bool applicationIsQuitting;

    /// <summary>Null once the object has been destroyed.</summary>
    public static T? Instance
    {
        get
        {
            if (applicationIsQuitting)
                return null;
            lock (_lock)
                return _instance ??= new T();
        }
    }

    public virtual void OnDestroy() => applicationIsQuitting = true;
}
