namespace Zor.World;

/// <summary>A club that looks for a manager.</summary>
public sealed class ClubHiring
{
    public short ClubID { get; set; }

    /// <summary>Managers by id, in the order in which they came.</summary>
    public List<int> Candidates { get; set; } = [];

    public DateTime StartDate { get; set; }

    public DateTime LastSearch { get; set; }

    public bool HasMediaMessage { get; set; }
}
