namespace Zor.World;

/// <summary>How the season of the user's club should end, and what each month of it has to do with that.</summary>
public sealed class SeasonForecast
{
    private const int MonthsOfYear = 12;

    private readonly BalanceSheet season;

    /// <param name="season">The whole season, as it should end.</param>
    public SeasonForecast(Club club, ManagedClub user, BalanceSheet season)
    {
        this.season = season;
        var start = Association.GetSeasonStartDate(club.AssociationID, Association.GetCurrentSeasonID(club.AssociationID));
        var matches = club
            .Schedule.FindAll(day => day.HomeTeamID == club.ID && day.Fixture?.competitiontype == (int)CompetitionType.League)
            .ConvertAll(day => MonthOf(day.Date));
        int lastMonth = matches.Count > 0 ? matches.Max() : MonthsOfYear - 1;
        // What a match day brings comes with the matches; before they are drawn, evenly.
        double fromMatches = season.GateReceipts + season.SeasonTicketReceipts + season.Merchandise + season.Hospitality + season.TVRevenue,
            costs = season.UsualOutgoings - season.OtherOutgoings;
        bool isPaidAtOnce = user.CurrentSponsor.PaymentMethod == Sponsor.PaymentType.Annual;
        Months =
        [
            .. Enumerable
                .Range(0, MonthsOfYear)
                .Select(month =>
                {
                    var booked = user.BalanceSheet.FindAll(sheet => MonthOf(sheet.Date) == month);
                    double matchDays = matches.Count > 0
                            ? matches.Count(played => played == month) / (double)matches.Count
                            : 1.0 / MonthsOfYear,
                        sponsor = !isPaidAtOnce ? season.Sponsor / MonthsOfYear
                        : month == MonthOf(user.DateSponsorTaken) ? season.Sponsor
                        : 0;
                    return new ForecastMonth(
                        start.AddMonths(month),
                        fromMatches * matchDays
                            + sponsor
                            + (month == lastMonth ? season.PrizeMoney : 0)
                            + booked.Sum(sheet => sheet.TransfersIn),
                        costs / MonthsOfYear + booked.Sum(sheet => sheet.TransfersOut + sheet.OtherOutgoings),
                        season.PlayerWages / MonthsOfYear
                    );
                }),
        ];

        // Counted from the season's first month; a sponsor of another year pays in the same month of this one.
        int MonthOf(DateTime date) => (date.Month - start.Month + MonthsOfYear) % MonthsOfYear;
    }

    public IReadOnlyList<ForecastMonth> Months { get; }

    /// <summary>All that is named among the kinds of income; what comes by chance is no part of a plan.</summary>
    public double Income => season.TotalIncome - season.OtherIncome;

    public double Outgoings => season.TotalOutgoings;

    public double Result => Income - Outgoings;
}
