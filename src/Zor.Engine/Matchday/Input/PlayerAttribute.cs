namespace ME;

/// <summary>One attribute of a player.</summary>
public sealed class PlayerAttribute(float initial) : Revertible<float>(initial)
{
    public void MultiplyValue(float multiplier, float maxValue) => ModifyValue(MathF.Min(value * multiplier, maxValue));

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
}
