namespace Zor.World;

public sealed partial class ManagedClub
{
    /// <summary>The profit of the season in percent of what was spent.</summary>
    public static double GetManagedClubPercentProfit()
    {
        var report = new FinanceReport(null);
        double spent = report.OutgoingsDetail.SeasonOutgoings;
        return spent == 0 ? 0 : Math.Round((report.IncomeDetail.SeasonIncome - spent) / spent * 100, 2, MidpointRounding.AwayFromZero);
    }
}
