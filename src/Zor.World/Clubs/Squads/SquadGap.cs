namespace Zor.World;

/// <summary>What a squad lacked, so that a player had to be signed at once.</summary>
/// <param name="Number">How many there were.</param>
/// <param name="Wanted">How many there must be.</param>
/// <param name="Line">The line that was too thin. A newcomer who also plays there can be at home in another.</param>
/// <param name="Opponent">The club against which there were too few; 0 when no match is known.</param>
public readonly record struct SquadGap(SquadGapKind Kind, int Number, int Wanted, PlayerPosition Line = default, short Opponent = 0);
