namespace Zor.Tools;

/// <summary>A measured value and the limit that it must not exceed.</summary>
public sealed record BenchLine(string Name, double Measured, double Bound, string Unit)
{
    public bool IsOver => !(Measured <= Bound);
}
