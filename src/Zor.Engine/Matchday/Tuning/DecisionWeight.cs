namespace ME;

/// <summary>The weight of one option on the ball, made personal for the man who decides.</summary>
public sealed class DecisionWeight(float value)
{
    public float value = value;

    public static implicit operator float(DecisionWeight weight) => weight.value;

    public void Reset(float baseValue) => value = baseValue;

    public void ModPosition(float mod) => value *= mod;

    public void ModPersonal(float mod) => value *= mod;
}
