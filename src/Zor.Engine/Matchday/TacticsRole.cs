namespace ME;

/// <summary>A starter's role, as an index into the roles that his place in the formation allows.</summary>
public sealed class TacticsRole(int val)
{
    public int value = val;
    public bool modded;
    public int unmoddedValue;

    public void ModifyValue(int newValue)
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
        unmoddedValue = 0;
        modded = false;
    }
}
