namespace Zor.World;

/// <summary>What a careful user lets himself spend.</summary>
public sealed class UserPurse
{
    private const int WeeksOfYear = 52,
        DaysOfWeek = 7;

    /// <summary>What the game has given a keen player when his first August ends, and gives him in a week.</summary>
    private const int FirstCredits = 200,
        WeeklyCredits = 14;

    /// <summary>Weeks that the club must be able to live without any income.</summary>
    private const int WeeksInReserve = 10;

    /// <summary>Sales and gifts do not pay wages.</summary>
    private const double ShareForWages = 0.9;

    /// <summary>Staff and running costs for every coin of the players' wages.</summary>
    private const double CostsOfWages = 1.4;

    private const double YearsOfSavings = 3;

    /// <summary>The trust of a board that has nothing to complain about.</summary>
    private const int Content = 60;

    private double lastIncome;

    /// <summary>Whether he spends what he has and promises what he has not, until the club is ruined.</summary>
    public bool IsReckless { get; set; }

    /// <summary>Whether he spends all money and credits as soon as he has them, and only just keeps out of debt.</summary>
    public bool IsEager { get; set; }

    /// <summary>Those that he has not spent yet.</summary>
    public int Credits { get; set; } = FirstCredits;

    private bool SpendsAll => IsReckless || IsEager;

    /// <summary>In club money, with what the rest of the season brings.</summary>
    private double WorthOfCredits =>
        Shop.GetCashAmount(CashPacks.Sum(pack => pack.Cash))
        / CashPacks.Sum(pack => pack.Cost)
        * (Credits + WeeklyCredits * Season.DaysTilSeasonEnd / DaysOfWeek);

    /// <summary>The smallest first.</summary>
    public static List<ZorCash> CashPacks => [.. CustomerDataController.CustomerDataHolder.Metadata.InGameItems.Cash.Values];

    private static Club Club => Game.CurrentUserClubData!;

    /// <summary>A season's, as the last one brought it; before there was one, as it should come.</summary>
    private double UsualIncome
    {
        get
        {
            if (lastIncome > 0)
                return lastIncome;
            var season = Economy.GetFullSeasonBalanceSheets()[0];
            return season.UsualIncome + season.PrizeMoney + Economy.CalcSeasonTicketSales(Club);
        }
    }

    /// <summary>In percent of what is spent; null when nobody asks for any.</summary>
    private static double? WishedProfit =>
        Game.GetInstance()
            .ManagedClubProfile.ObjectivesList.ClubObjectives.OfType<FinancialObjective>()
            .FirstOrDefault(objective =>
                objective
                    is { SubType: ClubObjectiveSubType.Profit or ClubObjectiveSubType.ProfitMaintain, Completed: false, Failed: false }
            )
            ?.AmountNeeded;

    /// <summary>Of players, a week, with what hangs on it.</summary>
    public double WeeklyCost => Club.PlayerWages * CostsOfWages;

    public double FreeMoney => SpendsAll ? Game.CurrentUserClub!.Balance : Game.CurrentUserClub!.Balance - WeeklyCost * WeeksInReserve;

    /// <summary>What players and buildings may cost now. While the board waits for a profit, enough is left for one, unless results are what it misses.</summary>
    public double ToSpend =>
        SpendsAll || Game.GetInstance().ManagedClubProfile.CurrentClubConfidence.BoardConfidence < Content || WishedProfit is not { } wish
            ? FreeMoney
            : Math.Min(FreeMoney, LeftBeside(wish));

    /// <summary>What another player may earn a week. Money that lies idle pays wages, too, for some years.</summary>
    public double FreeWage =>
        IsReckless ? double.PositiveInfinity
        : IsEager ? ((UsualIncome + FreeMoney + WorthOfCredits) / WeeksOfYear - WeeklyCost) / CostsOfWages
        : ((UsualIncome * ShareForWages + FreeMoney / YearsOfSavings) / WeeksOfYear - WeeklyCost) / CostsOfWages;

    public bool IsPoor => !IsReckless && (FreeMoney < 0 || FreeWage < 0);

    private static double LeftBeside(double profit)
    {
        var season = new FinanceReport(null).Forecast;
        return (season.Result - season.Season.TotalOutgoings * profit / 100) / (1 + profit / 100);
    }

    public void EndWeek() => Credits += WeeklyCredits;

    /// <summary>Remembers a season before its books are closed. Of a club that he has just taken over he knows none.</summary>
    public void EndSeason()
    {
        var weeks = Game.CurrentUserClub!.BalanceSheet;
        lastIncome = weeks.Count < WeeksOfYear / 2 ? 0 : weeks.Sum(week => week.UsualIncome + week.PrizeMoney);
    }
}
