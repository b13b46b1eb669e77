namespace Zor.World;

/// <summary>A pack on offer.</summary>
/// <param name="Rating">From 0 to 5, how much of the world it names.</param>
/// <param name="Fault">Why it cannot be used; nothing for a good one.</param>
public sealed record DataPackEntry(int Id, string Name, float Rating = 0, string? Fault = null)
{
    /// <summary>Tables and fields that mean nothing to the game, mostly because their names are misspelt.</summary>
    public IReadOnlyList<string> Unread { get; init; } = [];
}
