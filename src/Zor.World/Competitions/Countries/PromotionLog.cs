namespace Zor.World;

/// <summary>How a league's season ended.</summary>
public partial class PromotionLog
{
    /// <summary>In a top division the first eight clubs of the table, in others the promoted clubs; 0 for an empty place.</summary>
    public short[] PromotedClubs { get; set; } = new short[8];

    public short[] RelegatedClubs { get; set; } = new short[4];

    public List<short> AllLeaguePositions { get; set; } = [];
}
