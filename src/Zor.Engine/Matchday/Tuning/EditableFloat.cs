namespace ME;

/// <summary>A tuning value that an editor can change for the next match and put back.</summary>
public sealed class EditableFloat(float initial) : Revertible<float>(initial)
{
    public float Value => value;

    public bool IsModifiedByMatchEditor => modded;

    public static implicit operator float(EditableFloat holder) => holder.value;
}
