namespace ME;

/// <summary>A value that can be changed for a while and put back. However often it changes, the one before the first change is remembered.</summary>
public abstract class Revertible<T>(T value)
    where T : struct
{
    public T value = value;
    public bool modded;
    public T unmoddedValue;

    public void ModifyValue(T newValue)
    {
        if (!modded)
            unmoddedValue = value;
        value = newValue;
        modded = true;
    }

    public void RevertValue()
    {
        if (!modded)
            return;
        value = unmoddedValue;
        unmoddedValue = default;
        modded = false;
    }
}
