namespace ME;

/// <summary>One attribute of a player, which can be changed for a match and put back.</summary>
public sealed class PlayerAttribute(float value)
{
    public float value = value;
    public bool modded;
    public float unmoddedValue;

    public void ModifyValue(float newValue)
    {
        RememberFirst();
        value = newValue;
    }

    public void MultiplyValue(float multiplier, float maxValue)
    {
        RememberFirst();
        value = MathF.Min(value * multiplier, maxValue);
    }

    public void RevertValue()
    {
        if (!modded)
            return;
        value = unmoddedValue;
        unmoddedValue = 0f;
        modded = false;
    }

    /// <summary>Reports a value outside its scale; the match goes on with it.</summary>
    public void AssertValue(float maxValue)
    {
        Check(value, maxValue, "modded attribute value invalid");
        Check(unmoddedValue, maxValue, "unmodded attribute value invalid");
    }

    private static void Check(float value, float maxValue, string message)
    {
        if (value >= 0f && value <= maxValue)
            return;
        Debug.Assert(false, message);
        Debug.LogError(message);
    }

    private void RememberFirst()
    {
        if (!modded)
            unmoddedValue = value;
        modded = true;
    }
}
