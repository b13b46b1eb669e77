namespace Zor.World;

/// <summary>What a sponsor pays, and has paid since the deal was signed.</summary>
public sealed class SponsorData
{
    private const double DaysOfMonth = 30.436875;
    private const int MonthsOfYear = 12;

    /// <summary>A sponsor's year has twelve months of four weeks.</summary>
    private const int WeeksOfYear = 48;

    public SponsorData() { }

    public SponsorData(Sponsor sponsor)
    {
        SeasonAmount = sponsor.GetPerSeasonAmount();
        MonthlyAmount = SeasonAmount / MonthsOfYear;
        WeeklyAmount = SeasonAmount / WeeksOfYear;
        MonthsPassed = CalculateMonthsPassed();
    }

    public int SeasonAmount { get; }

    public int MonthlyAmount { get; }

    public int WeeklyAmount { get; }

    /// <summary>The months since the deal was signed, including the running one.</summary>
    public double MonthsPassed { get; }

    public double CurrentSeasonEarnings => MonthsPassed * MonthlyAmount;

    private static double CalculateMonthsPassed()
    {
        var game = Game.GetInstance();
        int days = (game.CurrentDate - game.CurrentManagedClub.DateSponsorTaken).Days;
        return Math.Floor(Math.Round(days / DaysOfMonth, 1)) + 1;
    }
}
