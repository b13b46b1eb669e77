namespace Zor.World;

/// <summary>How the season of the user's club should end: what is booked already, and what the rest of the year brings and costs as a rule.</summary>
public sealed class SeasonForecast
{
    private const int MonthsOfYear = 12;
    private const int WeeksOfYear = 52;

    /// <summary>How many match days' worth the shop and the boxes sell on other days of a season.</summary>
    public const double SalesBesideMatches = 42;

    private const int DaysOfWeek = 7;

    /// <summary>The end of each month that is left, and what the club should earn or lose from today until then.</summary>
    private readonly List<(DateTime Date, double Result)> monthsEnds = [];

    /// <param name="year">What a whole season usually brings and costs, whatever has happened so far.</param>
    /// <param name="fromContinent">Which part of that year's prizes continental cups have still to pay.</param>
    public SeasonForecast(Club club, ManagedClub user, BalanceSheet year, double fromContinent)
    {
        var today = Game.GetInstance().CurrentDate;
        var start = Association.GetSeasonStartDate(club.AssociationID, Association.GetCurrentSeasonID(club.AssociationID));
        int now = MonthOf(today);
        double leftOfMonth = 1 - today.Day / (double)DateTime.DaysInMonth(today.Year, today.Month);
        var matches = club.Schedule.FindAll(day => day.Fixture?.competitiontype == (int)CompetitionType.League);
        var homeMatches = matches.FindAll(day => day.HomeTeamID == club.ID);
        int lastMonth = matches.Count > 0 ? matches.Max(day => MonthOf(day.Date)) : MonthsOfYear - 1;
        bool isPaidAtOnce = user.CurrentSponsor.PaymentMethod == Sponsor.PaymentType.Annual;
        user.BalanceSheet.ForEach(Season.AddSheet);
        // The next week pays tax on what this one has brought, and the usual year knows nothing of its sales and prizes.
        double taxOfDeals =
            Season.TaxedIncome > ManagedClub.IncomeTaxCap && FixtureListHelpers.GetNextFixtureForTeam(club.ID, GameMode.Club) != null
                ? (user.BalanceSheet[^1].TransfersIn + user.BalanceSheet[^1].PrizeMoney) / ManagedClub.IncomeTaxRate
                : 0;
        // A part of the income is free of tax; this is the share of the rest.
        double taxedShare = Math.Max(0, 1 - ManagedClub.IncomeTaxCap / Math.Max(1, year.UsualIncome));
        double prizes = Economy.IsLeaguePrizePaid(club) ? 0 : Math.Max(0, year.PrizeMoney - Season.PrizeMoney);
        // Continental cups pay from round to round, and the league at its end.
        int matchesLeft = homeMatches.Count(day => !day.Played);
        double cupPrizes = matchesLeft > 0 ? Math.Min(prizes, fromContinent) : 0;
        // The usual year has the usual crowd. A club that has signed better players draws more people.
        double crowd = Economy.GetCrowdWith(club, 0) / Math.Max(1.0, club.Attendance);
        Months =
        [
            .. Enumerable
                .Range(0, MonthsOfYear)
                .Select(month =>
                {
                    var booked = user.BalanceSheet.FindAll(sheet => MonthOf(sheet.Date) == month);
                    var usual = PartOf(month, isWhole: month != now);
                    // The running month contains everything that is already booked.
                    if (month == now)
                        booked.ForEach(usual.AddSheet);
                    else
                        booked.ForEach(sheet =>
                        {
                            usual.TransfersIn += sheet.TransfersIn;
                            usual.TransfersOut += sheet.TransfersOut;
                            usual.OtherOutgoings += sheet.OtherOutgoings;
                        });
                    return new ForecastMonth(start.AddMonths(month), usual.TotalIncome, usual.TotalOutgoings, usual.PlayerWages);
                }),
        ];
        // Books from before this season are those of the last one, so nothing is added to them.
        if (user.BalanceSheet.Count == 0 || user.BalanceSheet[0].Date < start.AddMonths(-1))
            return;
        var rest = PartOf(now, isWhole: false);
        RestOfMonth = rest.TotalIncome - rest.TotalOutgoings;
        monthsEnds.Add((start.AddMonths(now + 1), RestOfMonth));
        for (int month = now + 1; month < MonthsOfYear; month++)
        {
            rest.AddSheet(PartOf(month, isWhole: true));
            monthsEnds.Add((start.AddMonths(month + 1), rest.TotalIncome - rest.TotalOutgoings));
        }
        Season.AddSheet(rest);
        ToCome = rest.TotalIncome - rest.TotalOutgoings;

        // The number of a month, counted from the season's first month. The year does not matter, because a sponsor pays in the same month
        // each year.
        int MonthOf(DateTime date) => (date.Month - start.Month + MonthsOfYear) % MonthsOfYear;

        BalanceSheet PartOf(int month, bool isWhole)
        {
            double time = (isWhole ? 1 : leftOfMonth) / MonthsOfYear,
                matchDays = ShareOf(homeMatches),
                // After the last match, the club sells tickets for the next season, and television pays each week.
                summerWeeks = month > lastMonth ? time * WeeksOfYear : 0,
                sales = matchDays * crowd + time * SalesBesideMatches / Math.Max(1, club.League.NumHomeMatches);
            var part = new BalanceSheet
            {
                GateReceipts = year.GateReceipts * matchDays * crowd,
                Merchandise = year.Merchandise * sales,
                Hospitality = year.Hospitality * sales,
                OtherIncome = year.OtherIncome * matchDays,
                SeasonTicketReceipts = summerWeeks * Economy.CalcSeasonTicketSales(club) / ManagedClub.WeeksOfTicketSales,
                TVRevenue = year.TVRevenue * ShareOf(matches) + summerWeeks * user.TvMoney,
                GroundMaintenance = year.GroundMaintenance * matchDays * crowd,
                Sponsor =
                    !isPaidAtOnce ? year.Sponsor * time
                    : isWhole && month == MonthOf(user.DateSponsorTaken) ? year.Sponsor
                    : 0,
                PrizeMoney =
                    (month == lastMonth || month > lastMonth && !isWhole ? prizes - cupPrizes : 0)
                    + cupPrizes * homeMatches.Count(day => MonthOf(day.Date) == month && !day.Played) / Math.Max(1, matchesLeft),
                PlayerWages = year.PlayerWages * time,
                StaffWages = year.StaffWages * time,
                TrainingGround = year.TrainingGround * time,
                YouthAcademy = year.YouthAcademy * time,
                Administration = year.Administration * time,
                Overheads = year.Overheads * time,
            };
            if (month <= lastMonth)
                part.Administration += taxedShare * (part.UsualIncome - part.Sponsor) / ManagedClub.IncomeTaxRate;
            if (!isWhole)
                part.Administration += taxOfDeals;
            return part;

            // Which share of the season's matches falls into the month. Before the matches are known, they are spread evenly. The clock
            // stands at kick-off before a match and after it, so only the match itself knows whether it has been paid.
            double ShareOf(List<FixtureScheduleInfo> days) =>
                days.Count > 0 ? days.Count(day => MonthOf(day.Date) == month && (isWhole || !day.Played)) / (double)days.Count : time;
        }
    }

    /// <summary>
    /// What each month usually brings, together with the deals made in it. The running month has everything that is booked in it.
    /// </summary>
    public IReadOnlyList<ForecastMonth> Months { get; }

    /// <summary>The books as they should be at the end of the season.</summary>
    public BalanceSheet Season { get; } = new();

    /// <summary>The expected profit of the season.</summary>
    public double Result => Season.TotalIncome - Season.TotalOutgoings;

    /// <summary>The part of the profit that is still to come.</summary>
    public double ToCome { get; }

    /// <summary>The part of the profit that is still to come in this month.</summary>
    public double RestOfMonth { get; }

    /// <summary>
    /// How far the balance should fall below today's before the season ends, as a negative amount. A club that earns enough in the end can
    /// still lack money for months.
    /// </summary>
    /// <param name="wage">How much more, or less, than today the club will pay its players in a week. Other costs rise with it.</param>
    /// <param name="from">The first day on which it is paid.</param>
    public double GetDeepestFall(double wage = 0, DateTime from = default) =>
        monthsEnds
            .Select(end => end.Result - wage * ClubOutlook.CostsOfWages * Math.Max(0, (end.Date - from).TotalDays) / DaysOfWeek)
            .Append(0)
            .Min();
}
