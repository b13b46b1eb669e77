namespace Zor.World;

/// <summary>An objective about money and buildings.</summary>
public sealed class FinancialObjective : AmountObjective
{
    public const int MaxStadiumCapacity = 128000;

    private const int WeeksOfYear = 52;
    private const double ShareOfIncome = 0.65;

    public FinancialObjective() { }

    public FinancialObjective(FinancialObjective template)
        : base(template) { }

    /// <summary>What the user's club can pay its players in a year; staff and buildings cost nearly half as much again.</summary>
    public static double HealthyWages => ShareOfIncome * YearlyIncome;

    /// <summary>The usual income of a season, without player sales and gifts.</summary>
    public static double YearlyIncome
    {
        get
        {
            var season = new FinanceReport(null).Forecast.Season;
            return season.UsualIncome + season.PrizeMoney;
        }
    }

    /// <summary>Who leaves today does not count: the board judges the season in the hour before its last players go.</summary>
    public static double GetYearlyWages(Club club) =>
        (double)club.squad.playerData.Where(player => !Association.LeavesToday(player)).Sum(player => player.PaidWage) * WeeksOfYear;

    public override ClubObjectivesData Copy() => new FinancialObjective(this);
}
