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

    /// <summary>One entry for each calendar month of the season in which a week began.</summary>
    public List<double> GetMonthlyIncomeForSeason() => ByMonth(sheet => sheet.TotalIncome);

    private List<double> ByMonth(Func<BalanceSheet, double> amount)
    {
        List<double> months = [];
        int month = 0;
        foreach (var sheet in BalanceSheet)
        {
            if (sheet.Date.Month != month)
                months.Add(0);
            month = sheet.Date.Month;
            months[^1] += amount(sheet);
        }
        return months;
    }
}
