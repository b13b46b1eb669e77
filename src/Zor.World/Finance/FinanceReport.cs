namespace Zor.World;

/// <summary>The books of the user's club as they stand now.</summary>
public sealed class FinanceReport
{
    /// <param name="season">Null for the current one.</param>
    public FinanceReport(Season? season)
    {
        var user = Game.GetInstance().CurrentManagedClub;
        Season = season ?? Game.GetInstance().g_season;
        SeasonHeader = AssignReportSeasonDate(World.Season.GetCurrentSeasonID());
        FullSeasonBalanceSheet = Economy.GetFullSeasonBalanceSheets();
        LatestSheet = user.currentBalanceSheet();
        user.BalanceSheet.ForEach(SeasonSheet.AddSheet);
        IncomeDetail = new IncomeDetail(user.BalanceSheet, LatestSheet);
        OutgoingsDetail = new OutgoingsDetail(user.BalanceSheet, LatestSheet);
        ClubZoneDetail = new ClubZoneDetail(Game.CurrentUserClubData!);
        PrizeMoneyDetail = new PrizeMoneyDetail(Game.CurrentUserClubData!, Season);
        // Prizes of cups and tours come on top of the expected league prize.
        FullSeasonBalanceSheet[0].PrizeMoney +=
            PrizeMoneyDetail.ExpectedFromContinent
            + user.DomesticCupPrizeMoney.Values.Sum()
            + PaidBesideCompetitions(Game.CurrentUserClubData!, user);
        Forecast = new SeasonForecast(
            Game.CurrentUserClubData!,
            user,
            FullSeasonBalanceSheet[0],
            PrizeMoneyDetail.ExpectedFromContinent - user.ContinentalCupPrizeMoney.Values.Sum()
        );
        Plan.AddSheet(Forecast.Season);
        if (!Economy.IsLeaguePrizePaid(Game.CurrentUserClubData!))
            Plan.PrizeMoney += PrizeMoneyDetail.HopedFromContinent - PrizeMoneyDetail.ExpectedFromContinent;
    }

    public string SeasonHeader { get; }

    public Season Season { get; }

    public IncomeDetail IncomeDetail { get; }

    public OutgoingsDetail OutgoingsDetail { get; }

    /// <summary>The expected income and costs of the whole season.</summary>
    public List<BalanceSheet> FullSeasonBalanceSheet { get; }

    /// <summary>The forecast of the season, month by month.</summary>
    public SeasonForecast Forecast { get; }

    /// <summary>
    /// What the club plans for: the forecast with half of what continental cups can still bring. Nobody should spend that before it is won.
    /// </summary>
    public BalanceSheet Plan { get; } = new();

    public BalanceSheet LatestSheet { get; }

    /// <summary>The income and costs of the season so far.</summary>
    public BalanceSheet SeasonSheet { get; } = new();

    public ClubZoneDetail ClubZoneDetail { get; }

    public PrizeMoneyDetail PrizeMoneyDetail { get; }

    /// <summary>
    /// What tours and summer tournaments have paid. They are not listed by competition, so this is the rest of the prize money; once the
    /// league has paid its prize, that would be in it too.
    /// </summary>
    private double PaidBesideCompetitions(Club club, ManagedClub user) =>
        Economy.IsLeaguePrizePaid(club)
            ? 0
            : SeasonSheet.PrizeMoney - user.DomesticCupPrizeMoney.Values.Sum() - user.ContinentalCupPrizeMoney.Values.Sum();

    /// <summary>2024, or 2023/24 for a season over two years.</summary>
    public static string AssignReportSeasonDate(string seasonID)
    {
        int start = World.Season.GetStartYear(seasonID),
            end = World.Season.GetEndYear(seasonID);
        return start == end ? $"{start}" : $"{start}/{$"{end}"[2..]}";
    }
}
