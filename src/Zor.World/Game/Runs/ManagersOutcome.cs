namespace Zor.World;

/// <summary>
/// How many managers were sacked at the clubs of a league within a year, and how many left by themselves: for a better job, because they
/// were tired, or too old.
/// </summary>
public sealed record ManagersOutcome(int Year, int League, int Sacked, int Left);
