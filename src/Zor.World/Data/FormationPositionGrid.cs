namespace Zor.World;

/// <summary>The positions that each cell of the pitch's grid asks for, by row and column.</summary>
public sealed record FormationPositionGrid(PlayerPosition[,] posGrid);
