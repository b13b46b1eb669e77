namespace Zor.World;

/// <summary>A pack that the user can choose.</summary>
/// <param name="Rating">From 0 to 5, how much of the world it names.</param>
/// <param name="Fault">Why the pack cannot be used; null for a good one.</param>
public sealed record DataPackEntry(int Id, string Name, float Rating = 0, string? Fault = null)
{
    /// <summary>Tables and fields of the pack that the game does not know, mostly because their names are misspelt.</summary>
    public IReadOnlyList<string> Unread { get; init; } = [];
}
