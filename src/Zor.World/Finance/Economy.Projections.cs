namespace Zor.World;

public static partial class Economy
{
    private const int WeeksOfMonth = 4;
    private const int HomeMatchesOfMonth = 2;
    private const double MatchDayCosts = 0.23;

    /// <summary>What each of the next months should bring, this one first.</summary>
    public static List<double> GetIncomeProjection(Club clubData, int months)
    {
        var season = new MatchMonths(clubData);
        double price = CalcClubTicketPricePrecise(clubData, true);
        int attendance = clubData.Attendance;
        double usual =
            WeeksOfMonth * (2 * MatchDayCosts * attendance + GetMerchEstimate(clubData, true) + CalcWeeklyTvMoney(clubData, true));
        double withMatches = HomeMatchesOfMonth * GateReceipts(price, attendance) + usual;
        return NextMonths(months)
            .Select(month =>
                season.IsPlayed(month) ? withMatches
                : month == season.First ? usual + CalcSeasonTicketSales(clubData)
                : usual
            )
            .ToList();
    }

    /// <summary>One sheet for the whole season of the user's club, as it should end; moves and the like stand as they are today.</summary>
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
            OtherIncome = user.BalanceSheet.Sum(sheet => sheet.OtherIncome),
            OtherOutgoings = user.BalanceSheet.Sum(sheet => sheet.OtherOutgoings),
            TransfersOut = user.BalanceSheet.Sum(sheet => sheet.TransfersOut),
            TransfersIn = user.BalanceSheet.Sum(sheet => sheet.TransfersIn),
        };
        season.UpdateWageBill(
            (double)WeeksOfYear * club.PlayerWages,
            (double)WeeksOfYear * Staff.GetPayroll(club.PlayerWages),
            (double)WeeksOfYear * club.StaffWages
        );
        return [season];
    }

    /// <summary>A table without matches is in the order of the alphabet: until then the user's club counts on the place that it should reach.</summary>
    public static int GetPlaceForPrize(Club club) =>
        LeagueList.GetPlayedPosition(club.ID) is > 0 and var place ? place
        : Game.CurrentUserClub is { expectedLeaguePos: > 0 and var expected } ? expected
        : LeagueList.GetLeaguePosition(club.ID);

    /// <summary>The place that was expected of the club counts less with every match, and that in the table more.</summary>
    private static int GetPlaceInTheEnd(Club club)
    {
        int place = GetPlaceForPrize(club);
        double played = Math.Min(1, club.NumberOfLeagueGamesPlayed / Math.Max(1.0, 2 * club.League.NumHomeMatches));
        return Game.CurrentUserClub is { expectedLeaguePos: > 0 and var expected }
            ? (int)Math.Round(expected + (place - expected) * played)
            : place;
    }

    private static IEnumerable<int> NextMonths(int months) =>
        Enumerable.Range(0, months).Select(i => Game.GetInstance().CurrentDate.AddMonths(i).Month);

    /// <summary>The months from a club's first match to its last; before the calendar is drawn, those of its league.</summary>
    private sealed class MatchMonths
    {
        private readonly int last;

        public MatchMonths(Club club)
        {
            var days = club.Schedule;
            First = days.Count > 0 ? days[0].Date.Month : club.League.SeasonOneStart;
            last = days.Count > 0 ? days[^1].Date.Month : club.League.SeasonOneEnd;
        }

        public int First { get; }

        public bool IsPlayed(int month) => First < month || month < last;
    }
}
