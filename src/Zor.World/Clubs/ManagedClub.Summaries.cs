namespace Zor.World;

public sealed partial class ManagedClub
{
    /// <param name="forAvg">Leaves out what does not come every week: moves, prizes and gifts.</param>
    public static Dictionary<BalanceType, double> GetManagedClubIncome(List<BalanceSheet> balanceSheets, bool forAvg) =>
        AddUp(balanceSheets, sheet => forAvg ? sheet.UsualIncome : sheet.TaxedIncome + sheet.CashInjection);

    /// <param name="forAvg">Leaves out what was paid for players.</param>
    public static Dictionary<BalanceType, double> GetManagedClubOutgoings(List<BalanceSheet> balanceSheets, bool forAvg) =>
        AddUp(balanceSheets, sheet => forAvg ? sheet.UsualOutgoings : sheet.TotalOutgoings);

    /// <summary>The profit of the season in percent of what was spent.</summary>
    public static double GetManagedClubPercentProfit()
    {
        var report = new FinanceReport(null);
        double spent = report.OutgoingsDetail.SeasonOutgoings;
        return spent == 0 ? 0 : Math.Round((report.IncomeDetail.SeasonIncome - spent) / spent * 100, 2, MidpointRounding.AwayFromZero);
    }

    /// <summary>One entry for each calendar month of the season in which a week began.</summary>
    public List<double> GetMonthlyIncomeForSeason() => ByMonth(sheet => sheet.TotalIncome);

    private static Dictionary<BalanceType, double> AddUp(List<BalanceSheet> sheets, Func<BalanceSheet, double> amount) =>
        new() { [BalanceType.Weekly] = amount(sheets[^1]), [BalanceType.Season] = sheets.Sum(amount) };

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
