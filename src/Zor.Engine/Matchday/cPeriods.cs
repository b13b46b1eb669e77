namespace ME;

/// <summary>The clock, in seconds, at which each period ends.</summary>
public sealed class cPeriods
{
    public float halfTime = 2700f;
    public float fullTime = 5400f;
    public float etHalfTime = 6300f;
    public float etFullTime = 7200f;
}
