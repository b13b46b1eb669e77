namespace Zor.Tools;

/// <summary>One measured figure beside the bound that it must keep.</summary>
public sealed record BenchLine(string Name, double Measured, double Bound, string Unit)
{
    public bool IsOver => !(Measured <= Bound);
}
