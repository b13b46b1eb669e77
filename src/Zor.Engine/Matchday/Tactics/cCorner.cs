namespace ME;

/// <summary>A corner routine: the slots that take it from either side and where the others go.</summary>
public sealed record cCorner(int takerL, int takerR, IReadOnlyList<cCornerPlayer> players);
