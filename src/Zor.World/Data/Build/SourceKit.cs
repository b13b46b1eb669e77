namespace Zor.World;

/// <summary>A strip: two colours as RRGGBB and the design id, which decides the pattern.</summary>
public readonly record struct SourceKit(string First, string Second, int Design);
