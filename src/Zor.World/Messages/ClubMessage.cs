namespace Zor.World;

/// <summary>What a message says about a club. The save keeps whom it concerns; the rest only fills the text.</summary>
public sealed class ClubMessage
{
    /// <summary>-1 for the user's club.</summary>
    public short ClubId { get; set; } = -1;

    public short ClubId2 { get; set; } = -1;

    /// <summary>Those that the text names.</summary>
    public List<short> ClubIDs { get; set; } = [];

    public int CompetitionID { get; set; } = -1;

    public short LeagueID { get; set; }

    public string SeasonID { get; set; } = "";

    /// <summary>The prize that it is about, if it is about one.</summary>
    public AwardType AwardType { get; set; }

    /// <summary>How many players of the user's club are in an eleven.</summary>
    public int OwnPlayerCount { get; set; }

    public bool IsEventType { get; set; }

    /// <summary>The decision event that the message belongs to.</summary>
    public int EventID { get; set; }

    public int CompetitionType { get; set; } = -1;

    public int Balance { get; set; }

    public BudgetMessageData BudgetData { get; set; } = new();

    public int PrizeMoney { get; set; }

    /// <summary>0 for none.</summary>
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
