namespace Zor.World;

/// <summary>The ban that a message is about.</summary>
public sealed class BanMessage
{
    /// <summary>How many matches the player misses.</summary>
    public int BanLength { get; set; }

    public int CompetitionType { get; set; }

    public int CompetitionID { get; set; }
}
