namespace Zor.Core;

/// <summary>
/// Names of enumeration members, so that code that runs at every frame never makes them. They serve as object paths and
/// message keys, which is why their spelling stays. The rooms that own the enumerations add the look-ups.
/// </summary>
public static class EnumPrecompute
{
    public const string TeamID_UNDEFINED = "UNDEFINED";

    public static readonly string[] TeamID_DATA = ["HOME", "AWAY", "BOTH"];

    public static readonly string[] playerAction_DATA = ["NONE", "DIVING"];
}
