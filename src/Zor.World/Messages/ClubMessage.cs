namespace Zor.World;

/// <summary>
/// The details of a message about a club. Saves only keep which clubs and competitions it concerns; the rest fills the text.
/// </summary>
public sealed class ClubMessage
{
    /// <summary>-1 for the user's club.</summary>
    public short ClubId { get; set; } = -1;

    public short ClubId2 { get; set; } = -1;

    /// <summary>The clubs that the text names.</summary>
    public List<short> ClubIDs { get; set; } = [];

    public int CompetitionID { get; set; } = -1;

    public short LeagueID { get; set; }

    public string SeasonID { get; set; } = "";

    /// <summary>The award that the message is about, if any.</summary>
    public AwardType AwardType { get; set; }

    /// <summary>How many players of the user's club are in an eleven.</summary>
    public int OwnPlayerCount { get; set; }

    public bool IsEventType { get; set; }

    /// <summary>The event whose decision the message asks for.</summary>
    public int EventID { get; set; }

    public int CompetitionType { get; set; } = -1;

    public int Balance { get; set; }

    public BudgetMessageData BudgetData { get; set; } = new();

    public int PrizeMoney { get; set; }

    /// <summary>The place in the table; 0 for none.</summary>
    public byte LeaguePosition { get; set; }

    public DateTime MessageDate { get; set; }

    public DateTime ExtraMessageDate { get; set; }

    public int StadiumID { get; set; } = -1;

    public int SponsorID { get; set; } = -1;

    public int MonthsRemaining { get; set; }

    /// <summary>The club's place in its conference when the play-offs begin.</summary>
    public int SeedNumber { get; set; }

    public int ManagerID { get; set; } = -1;
}
