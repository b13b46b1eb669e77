namespace Zor.World;

public static partial class Economy
{
    private const int WeeksWithMatchesAhead = 45;

    // What people spend at a match and in a week besides tickets, as shares of a match's tickets.
    private const double SpentAtMatch = SpentBesideTicket + OtherOfMatch;
    private const double SpentInWeek = 0.15 + OtherOfWeek;

    /// <summary>
    /// The income from tickets of a match, as a share of what all seats cost at the usual price. A fifth has season tickets, and a tenth is
    /// spent on the ground.
    /// </summary>
    private const double GateOfMatch = 0.8 * AtTheGate * 0.9;

    /// <summary>What people spend in a season at a club and in its shop, without season tickets.</summary>
    /// <param name="crowd">The usual number of people at a match, times the price of a ticket.</param>
    public static double GetSpentInSeason(Club club, double crowd) =>
        crowd * (club.League.NumHomeMatches * (GateOfMatch + SpentAtMatch) + SpentInWeek * WeeksOfYear);

    /// <summary>What the user's ground would earn in a season if it had so many more seats.</summary>
    public static double GetSeasonOfGround(Club club, int addedSeats)
    {
        int crowd = GetCrowdWith(club, addedSeats),
            // The shop and season tickets go by the usual crowd, which fills an old ground to the last seat even if matches don't.
            usual = Math.Max(UsualCrowd(club, UsualTurnout), crowd);
        double price = CalcClubTicketPricePrecise(club, true);
        return GetSpentInSeason(club, price * crowd) + price * (usual - crowd) * SpentInWeek * WeeksOfYear + SeasonTickets(club, usual);
    }

    /// <summary>What a home match in the league brings less while so many seats of the user's ground are closed.</summary>
    public static double GetLossOfMatch(Club club, int closedSeats) =>
        (double)CalcClubTicketPricePrecise(club, true)
        * (GetCrowdWith(club, 0) - GetCrowdWith(club, 0, closedSeats))
        * (GateOfMatch + SpentAtMatch);

    /// <summary>
    /// A single sheet with the expected income and costs of the user's whole season. Transfers and other deals count as they are today.
    /// </summary>
    public static List<BalanceSheet> GetFullSeasonBalanceSheets()
    {
        var club = Game.CurrentUserClubData!;
        var user = Game.GetInstance().CurrentManagedClub;
        int homeMatches = club.League.NumHomeMatches;
        int attendance = club.Attendance;
        double price = CalcClubTicketPricePrecise(club, true);
        var season = new BalanceSheet
        {
            GateReceipts = GateReceipts(price, attendance) * homeMatches,
            Merchandise = WithManager(
                Spent(price, attendance, FacilitiesConstants.CLUB_MERCHANDISE) * homeMatches / 100 * FinanceConfig.MerchSplit
            ),
            Hospitality =
                Spent(price, attendance, FacilitiesConstants.CLUB_HOSPITALITY) * homeMatches / 100 * FinanceConfig.HospitalitySplit,
            TVRevenue = 2 * homeMatches * CalcWeeklyTvMoney(club, true),
            PrizeMoney = AwardPrizeMoney4League(GetPlaceInTheEnd(club), false),
            Sponsor = user.CurrentSponsor.ID == 0 ? 0 : user.CurrentSponsor.GetPerSeasonAmount(),
            GroundMaintenance = GateReceipts(price, attendance) * homeMatches / ShareOfGround,
            OtherIncome = price * attendance * (OtherOfMatch * homeMatches + OtherOfWeek * WeeksWithMatchesAhead),
            OtherOutgoings = user.BalanceSheet.Sum(sheet => sheet.OtherOutgoings),
            TransfersOut = user.BalanceSheet.Sum(sheet => sheet.TransfersOut),
            TransfersIn = user.BalanceSheet.Sum(sheet => sheet.TransfersIn),
        };
        season.UpdateWageBill(
            (double)WeeksOfYear * club.PlayerWages,
            (double)WeeksOfYear * Staff.GetPayroll(club.PlayerWages),
            (double)WeeksOfYear * club.StaffWages,
            BalanceSheet.UsualExtra
        );
        return [season];
    }

    /// <summary>
    /// The place that decides a club's expected prize. Before the first match the table is only in alphabetical order, so the expected
    /// place counts.
    /// </summary>
    public static int GetPlaceForPrize(Club club) =>
        LeagueList.GetPlayedPosition(club.ID) is > 0 and var place ? place
        : Game.CurrentUserClub is { expectedLeaguePos: > 0 and var expected } ? expected
        : LeagueList.GetLeaguePosition(club.ID);

    /// <summary>
    /// The place in which the club will probably finish. With every match, the expected place counts less and the present one more.
    /// </summary>
    private static int GetPlaceInTheEnd(Club club)
    {
        int place = GetPlaceForPrize(club);
        double played = Math.Min(1, club.NumberOfLeagueGamesPlayed / Math.Max(1.0, 2 * club.League.NumHomeMatches));
        return Game.CurrentUserClub is { expectedLeaguePos: > 0 and var expected }
            ? (int)Math.Round(expected + (place - expected) * played)
            : place;
    }
}
