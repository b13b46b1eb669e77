namespace Zor.World;

/// <summary>How a league's season ended.</summary>
public partial class PromotionLog
{
    /// <summary>In the top division the first eight places, below it the promoted clubs; 0 for an empty slot.</summary>
    public short[] PromotedClubs { get; set; } = new short[8];

    public short[] RelegatedClubs { get; set; } = new short[4];

    public List<short> AllLeaguePositions { get; set; } = [];
}
