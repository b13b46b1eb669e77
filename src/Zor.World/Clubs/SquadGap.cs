namespace Zor.World;

/// <summary>Which number of a squad was too small, so that somebody had to be found at once.</summary>
/// <param name="Number">How many there were.</param>
/// <param name="Wanted">How many there must be.</param>
public readonly record struct SquadGap(SquadGapKind Kind, int Number, int Wanted);
