namespace Zor.World;

public static partial class Economy
{
    /// <summary>The other income of a week while matches are ahead, as a share of a match's tickets.</summary>
    public const double OtherOfWeek = 0.06;

    // The other income of a match, and what people spend there, as shares of its tickets.
    public const double OtherOfMatch = 0.05;
    public const double SpentBesideTicket = 0.16;

    /// <summary>The gate divided by this number is spent on the ground.</summary>
    private const int ShareOfGround = 10;
    private const double ShareOfSeasonTickets = 20;

    /// <summary>How many times the usual price a ticket costs on the day of the match. All other incomes follow the usual price.</summary>
    public const double AtTheGate = 1.6;

    /// <summary>What a seat costs on the day of a match.</summary>
    public static double GetPriceAtTheGate(Club club) => CalcClubTicketPricePrecise(club, true) * AtTheGate;

    /// <summary>What a home match in the league brings at the gate.</summary>
    /// <param name="facilityIncrease">Whether the user's club zone counts.</param>
    public static double GetGateReceipts(Club club, int attendance, bool facilityIncrease) =>
        GateReceipts(CalcClubTicketPricePrecise(club, facilityIncrease), attendance);

    /// <summary>Books the income and the costs of a match of the user's club.</summary>
    public static void ApplyPostMatchFinanaces(bool isHomeMatch, int attendance, CompetitionType competitiontype)
    {
        var user = Game.GetInstance().CurrentManagedClub;
        var club = Game.CurrentUserClubData!;
        double merchandise = 0,
            hospitality = 0,
            gate = 0,
            other = 0,
            ground = 0,
            television = 0;
        // At a tournament before the season the hosts keep this money, and pay the clubs that they invite.
        if (isHomeMatch && competitiontype != CompetitionType.PreSeasonComp)
        {
            double price = CalcClubTicketPricePrecise(club, true);
            merchandise = WithManager(Spent(price, attendance, FacilitiesConstants.CLUB_MERCHANDISE) / 100 * FinanceConfig.MerchSplit);
            hospitality = Spent(price, attendance, FacilitiesConstants.CLUB_HOSPITALITY) / 100 * FinanceConfig.HospitalitySplit;
            gate = GateReceipts(price, attendance);
            other = price * attendance * OtherOfMatch;
            ground = gate / ShareOfGround;
        }
        switch (competitiontype)
        {
            case CompetitionType.Continental:
                gate = 0;
                break;
            case CompetitionType.Cup:
                // Both clubs share the gate of a cup match.
                gate = attendance * CalcClubTicketPrice(club, true) * 0.5;
                break;
            case CompetitionType.League:
                television = user.TvMoney;
                break;
        }
        if (user.FindCurrentBalanceSheet() is not { } sheet)
            return;
        sheet.TVRevenue += television;
        sheet.Merchandise += merchandise;
        sheet.Hospitality += hospitality;
        sheet.GateReceipts += gate;
        sheet.OtherIncome += other;
        sheet.GroundMaintenance += ground;
        user.Balance += other + hospitality + merchandise + television + gate - ground;
    }

    /// <summary>The income from tickets sold for one match. A fifth of the crowd has season tickets and pays nothing more.</summary>
    private static double GateReceipts(double price, int attendance) =>
        (attendance - attendance / 100 * ShareOfSeasonTickets) * price * AtTheGate;

    private static double Spent(double price, int attendance, byte upgrade) =>
        price * attendance * SpentBesideTicket * (1 + Facilities.GetClubzoneRevenueIncrease(upgrade));

    private static double WithManager(double merchandise) =>
        UserManagerProfileController.ApplyAttributeModifier(ManagerAttributes.Merchandise, merchandise);
}
