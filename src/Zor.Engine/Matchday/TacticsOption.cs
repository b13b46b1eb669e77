namespace ME;

/// <summary>One team-wide tactical choice as its code, which can be overridden for a while and put back.</summary>
public sealed class TacticsOption(byte val)
{
    public byte value = val;
    public bool modded;
    public byte unmoddedValue;

    public void ModifyValue(byte newValue)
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
