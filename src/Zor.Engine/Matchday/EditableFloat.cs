namespace ME;

/// <summary>A tuning value that an editor can change for the next match and put back.</summary>
public sealed class EditableFloat(float value)
{
    public float value = value;
    public bool modded;
    public float unmoddedValue;

    public float Value => value;
    public bool IsModifiedByMatchEditor => modded;

    public static implicit operator float(EditableFloat holder) => holder.value;

    public void ModifyValue(float newValue)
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
        unmoddedValue = 0f;
        modded = false;
    }
}
