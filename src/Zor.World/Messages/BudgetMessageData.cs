namespace Zor.World;

/// <summary>The figures of a season's budget in a message.</summary>
public sealed class BudgetMessageData
{
    public int TVRevenue { get; set; }

    public double SeasonTicketRevenue { get; set; }

    public DateTime Date { get; set; }
}
