namespace ME;

/// <summary>Where the man of a formation slot goes in each layout of a corner routine.</summary>
public sealed record cCornerPlayer(int playerNum, IReadOnlyList<cCornerPos> pos);
