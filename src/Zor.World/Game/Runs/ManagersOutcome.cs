namespace Zor.World;

/// <summary>How many managers lost their job at the clubs of a league within a year, and how many left for a better one, were tired or grew too old.</summary>
public sealed record ManagersOutcome(int Year, int League, int Sacked, int Left);
