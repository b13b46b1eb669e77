namespace Zor.World;

/// <summary>What a message says about a club.</summary>
public sealed class ClubMessage
{
    public short ClubId { get; set; } = -1;

    public short ClubId2 { get; set; } = -1;

    public int CompetitionID { get; set; } = -1;

    public short LeagueID { get; set; }

    public string SeasonID { get; set; } = "";

    public int AwardType { get; set; }

    public bool IsEventType { get; set; }

    /// <summary>The decision event that the message belongs to.</summary>
    public int EventID { get; set; }
}
