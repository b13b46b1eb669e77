namespace Zor.World;

/// <summary>A suspension that a message tells of.</summary>
public sealed class BanMessage
{
    /// <summary>Matches.</summary>
    public int BanLength { get; set; }

    public int CompetitionType { get; set; }

    public int CompetitionID { get; set; }
}
