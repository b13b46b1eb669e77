namespace Zor.World;

/// <summary>What a squad lacked, so that a player had to be signed at once.</summary>
/// <param name="Number">How many there were.</param>
/// <param name="Wanted">How many there must be.</param>
public readonly record struct SquadGap(SquadGapKind Kind, int Number, int Wanted);
