namespace Zor.Desktop;

/// <summary>A place in a list of the best. The player still wears the shirt in which he earned it.</summary>
public sealed record RankedPlayer(int Rank, PlayerView Player);
