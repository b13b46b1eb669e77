namespace Zor.World;

/// <summary>Which national team won a tournament, and against whom.</summary>
public sealed record TournamentOutcome(int Competition, string Name, int Year, short Winner, short RunnerUp);
