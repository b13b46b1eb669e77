namespace Zor.World;

/// <summary>How much money and credits a careful user allows himself to spend.</summary>
public sealed class UserPurse
{
    private const int WeeksOfYear = 52,
        DaysOfWeek = 7;

    /// <summary>How many credits an active player has earned by the end of the first August, and how many he earns in a week.</summary>
    private const int FirstCredits = 200,
        WeeklyCredits = 14;

    /// <summary>The money kept in reserve, as the number of weeks that the club could live on it without income.</summary>
    private const int WeeksInReserve = 10;

    /// <summary>The share of the income that may go into wages. Sales and gifts don't count as income here.</summary>
    private const double ShareForWages = 0.9;

    /// <summary>The players' wages are multiplied by this to include staff and running costs.</summary>
    private const double CostsOfWages = 1.4;

    private const double YearsOfSavings = 3;

    /// <summary>The trust of a board that has no complaints.</summary>
    private const int Content = 60;

    private double lastIncome;

    /// <summary>Whether the user spends money that he does not have, until the club is ruined.</summary>
    public bool IsReckless { get; set; }

    /// <summary>Whether he spends all money and credits as soon as he has them, and only just keeps out of debt.</summary>
    public bool IsEager { get; set; }

    /// <summary>The credits that the user has not spent yet.</summary>
    public int Credits { get; set; } = FirstCredits;

    private bool SpendsAll => IsReckless || IsEager;

    /// <summary>The value of the user's credits in club money, with those that he will earn in the rest of the season.</summary>
    private double WorthOfCredits =>
        Shop.GetCashAmount(CashPacks.Sum(pack => pack.Cash))
        / CashPacks.Sum(pack => pack.Cost)
        * (Credits + WeeklyCredits * Season.DaysTilSeasonEnd / DaysOfWeek);

    /// <summary>The packs of club money that credits buy, the smallest first.</summary>
    public static List<ZorCash> CashPacks => [.. CustomerDataController.CustomerDataHolder.Metadata.InGameItems.Cash.Values];

    private static Club Club => Game.CurrentUserClubData!;

    /// <summary>The income of the last season; in the first season, the expected one.</summary>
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

    /// <summary>The profit that the board wants, in percent of what is spent; null when it wants none.</summary>
    private static double? WishedProfit =>
        Game.GetInstance()
            .ManagedClubProfile.ObjectivesList.ClubObjectives.OfType<FinancialObjective>()
            .FirstOrDefault(objective =>
                objective
                    is { SubType: ClubObjectiveSubType.Profit or ClubObjectiveSubType.ProfitMaintain, Completed: false, Failed: false }
            )
            ?.AmountNeeded;

    /// <summary>The players' wages for a week, with staff and running costs.</summary>
    public double WeeklyCost => Club.PlayerWages * CostsOfWages;

    public double FreeMoney => SpendsAll ? Game.CurrentUserClub!.Balance : Game.CurrentUserClub!.Balance - WeeklyCost * WeeksInReserve;

    /// <summary>
    /// What players and buildings may cost now. While the board wants a profit, enough money is kept for it, unless the board wants the
    /// title, too, or is unhappy with the results.
    /// </summary>
    public double ToSpend =>
        SpendsAll
        || Game.GetInstance().ManagedClubProfile
            is { SeasonObjective: SeasonObjective.ChallengeForTitle }
                or { CurrentClubConfidence.BoardConfidence: < Content }
        || WishedProfit is not { } wish
            ? FreeMoney
            : Math.Min(FreeMoney, LeftBeside(wish));

    /// <summary>What another player may earn in a week. Savings may pay wages too, spread over some years.</summary>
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

    /// <summary>
    /// Remembers the income of a season before its books are closed. The income of a club that the user has just taken over is unknown.
    /// </summary>
    public void EndSeason()
    {
        var weeks = Game.CurrentUserClub!.BalanceSheet;
        lastIncome = weeks.Count < WeeksOfYear / 2 ? 0 : weeks.Sum(week => week.UsualIncome + week.PrizeMoney);
    }
}
