namespace Zor.World;

/// <summary>One spell of a manager at a club.</summary>
public sealed class CareerEntry
{
    public CareerEntry() { }

    public CareerEntry(short clubId, DateTime startDate, string seasonId)
    {
        ClubID = clubId;
        StartDate = startDate;
        seasonHistory[seasonId] = new SeasonHistory(seasonId);
    }

    public short ClubID { get; set; }

    public DateTime StartDate { get; set; }

    public DateTime EndDate { get; set; }

    /// <summary>The colours and names of a club that the user has founded, which no other career knows; null for all other clubs.</summary>
    public CreatedClubData? Founded { get; set; }

    public OrderedDictionary<string, SeasonHistory> seasonHistory { get; set; } = [];
}
