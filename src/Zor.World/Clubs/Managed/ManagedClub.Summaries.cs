namespace Zor.World;

public sealed partial class ManagedClub
{
    /// <summary>The profit of the season in percent of what was spent.</summary>
    public static double GetManagedClubPercentProfit()
    {
        var season = new FinanceReport(null).Forecast;
        double spent = season.Season.TotalOutgoings;
        return spent == 0 ? 0 : Math.Round(season.Result / spent * 100, 2, MidpointRounding.AwayFromZero);
    }
}
