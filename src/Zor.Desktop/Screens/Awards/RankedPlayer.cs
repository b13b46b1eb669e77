namespace Zor.Desktop;

/// <summary>A place in a list of the best, with the club at which he earned it.</summary>
public sealed record RankedPlayer(int Rank, PlayerView Player, ClubLook? Club);
