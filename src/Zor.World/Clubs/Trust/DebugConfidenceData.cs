namespace Zor.World;

/// <summary>How a result changed the board's trust, for those who tune it.</summary>
public sealed class DebugConfidenceData
{
    public string Result { get; set; } = "";

    public int PointsAwarded { get; set; }

    public int UserClubID { get; set; }

    public int OppClubID { get; set; }

    public int UserClubRating { get; set; }

    public int OppClubRating { get; set; }
}
