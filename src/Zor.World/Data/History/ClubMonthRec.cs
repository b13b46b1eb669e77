using SQLite;

namespace Zor.World;

/// <summary>The books of a club for one month of the user's time there.</summary>
public sealed class ClubMonthRec : BalanceSheet
{
    [PrimaryKey]
    [AutoIncrement]
    public int Id { get; set; }

    public short ClubId { get; set; }

    public string SeasonId { get; set; } = "";

    /// <summary>What was in the till when the month ended.</summary>
    public double Balance { get; set; }
}
