namespace Zor.Core;

/// <summary>An object of which the first to wake up stays for the whole run; later ones destroy themselves.</summary>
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

    /// <summary>Lets go of what the object holds.</summary>
    protected virtual void OnDestroy() { }
}
