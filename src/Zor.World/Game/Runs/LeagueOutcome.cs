namespace Zor.World;

/// <summary>How a league ended: its table from the top, who went up and who went down.</summary>
/// <param name="PlayoffWinner">0 when the table alone decided.</param>
public sealed record LeagueOutcome(int League, short Champion, short[] Table, short[] Promoted, short[] Relegated, short PlayoffWinner);
