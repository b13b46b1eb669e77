namespace Zor.World;

/// <summary>Where a season's income comes from.</summary>
public sealed class IncomeDetail
{
    public IncomeDetail(List<BalanceSheet> sheets, BalanceSheet latest)
    {
        foreach (var sheet in sheets)
        {
            SeasonTickets += sheet.SeasonTicketReceipts;
            GateReceipts += sheet.GateReceipts;
            TvRevenue += sheet.TVRevenue;
            Sponsors += sheet.Sponsor;
            Merch += sheet.Merchandise + sheet.Hospitality;
            Transfers += sheet.TransfersIn;
            CashInj += sheet.CashInjection;
            Prize += sheet.PrizeMoney;
            Other += sheet.OtherIncome;
        }
        WeeklyIncome = latest.TotalIncome;
        SeasonIncome = SeasonTickets + GateReceipts + TvRevenue + Sponsors + Merch + Transfers + CashInj + Prize + Other;
    }

    public double SeasonTickets { get; }
    public double GateReceipts { get; }
    public double TvRevenue { get; }
    public double Sponsors { get; }

    /// <summary>The income from the shop and from hospitality.</summary>
    public double Merch { get; }

    public double Transfers { get; }
    public double CashInj { get; }
    public double Prize { get; }
    public double Other { get; }
    public double WeeklyIncome { get; }
    public double SeasonIncome { get; }
}
