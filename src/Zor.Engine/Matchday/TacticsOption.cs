namespace ME;

/// <summary>One team-wide tactical choice as its code.</summary>
public sealed class TacticsOption(byte val) : Revertible<byte>(val);
