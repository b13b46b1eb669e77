namespace ME;

/// <summary>One team-wide tactical choice as its code.</summary>
public sealed class TacticsOption(byte val) : Revertible<byte>(val)
{
    /// <summary>The factor for this option's level: one for low, one for high, and 1 for the usual level.</summary>
    internal float ByLevel(float low, float high) =>
        value switch
        {
            1 => low,
            3 => high,
            _ => 1f,
        };
}
