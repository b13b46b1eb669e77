namespace Zor.Tools;

/// <summary>The game's memory at one moment, in megabytes: what it has reserved, and what the system counts.</summary>
public readonly record struct MemoryReadings(ulong TotalReserved, ulong TotalSystem);
