namespace Zor.Tools;

/// <summary>Two figures of the same moment, in megabytes: what the game has reserved for itself, and what the system counts as its.</summary>
public readonly record struct MemoryReadings(ulong TotalReserved, ulong TotalSystem);
