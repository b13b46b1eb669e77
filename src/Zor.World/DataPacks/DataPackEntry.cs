namespace Zor.World;

/// <summary>A pack on offer.</summary>
public sealed record DataPackEntry(int Id, string Name, string Url, long Size);
