namespace Zor.Core;

/// <summary>An object that exists once for the whole run. The first one stays, and others destroy themselves.</summary>
public abstract class DontDestroySingleton<T>
    where T : DontDestroySingleton<T>
{
    private static T? instance;

    /// <summary>Null until the first object has woken up.</summary>
    public static T? Instance => instance;

    /// <summary>Its owner calls this once the object is made.</summary>
    public virtual void Awake()
    {
        if (instance == null)
            instance = (T)this;
        else if (instance != this)
            OnDestroy();
    }

    /// <summary>Releases what the object uses.</summary>
    protected virtual void OnDestroy() { }
}
