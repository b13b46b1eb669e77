namespace Zor.World;

/// <summary>What each offer costs a player who demands one squad status.</summary>
public sealed class SquadStatusEntry
{
    /// <summary>The name of the status.</summary>
    public string ID { get; set; } = "";

    public SquadStatusTable Table { get; set; } = new();
}
