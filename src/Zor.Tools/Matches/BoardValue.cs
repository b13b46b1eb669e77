using ME;

namespace Zor.Tools;

/// <param name="IsUsual">Whether this is the value of a team without special instructions.</param>
public sealed record BoardValue(string Name, bool IsUsual, Action<cInstructions> Give);
