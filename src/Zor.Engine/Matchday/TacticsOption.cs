namespace ME;

/// <summary>One team-wide tactical choice as its code.</summary>
public sealed class TacticsOption(byte val) : Revertible<byte>(val)
{
    /// <summary>By how much something changes where there is a low, a usual and a high level.</summary>
    internal float ByLevel(float low, float high) =>
        value switch
        {
            1 => low,
            3 => high,
            _ => 1f,
        };
}
