namespace Zor.World;

/// <summary>A pack on offer.</summary>
/// <param name="Url">Where it lies in the folder of packs.</param>
/// <param name="Size">In bytes, without its pictures.</param>
/// <param name="Rating">From 0 to 5, how much of the world it names.</param>
/// <param name="Fault">Why it cannot be used; nothing for a good one.</param>
public sealed record DataPackEntry(int Id, string Name, string Url, long Size = 0, float Rating = 0, string? Fault = null);
