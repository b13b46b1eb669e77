using ME;

namespace Zor.Tools;

/// <param name="IsUsual">Whether a side plays so that is told nothing.</param>
public sealed record BoardValue(string Name, bool IsUsual, Action<cInstructions> Give);
