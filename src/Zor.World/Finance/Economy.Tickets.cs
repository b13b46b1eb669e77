namespace Zor.World;

/// <remarks>What people pay to come in.</remarks>
public static partial class Economy
{
    /// <summary>The lowest price of any club. If people would pay less to see a club, fewer of them come.</summary>
    private const float LeastTicketPrice = 8;

    /// <param name="facilityIncrease">Whether the user's club zone counts.</param>
    public static float CalcClubTicketPricePrecise(Club clubData, bool facilityIncrease)
    {
        float price = Math.Max(WorthOfMatch(clubData), LeastTicketPrice);
        return facilityIncrease ? price * (1 + Facilities.GetClubzoneRevenueIncrease(FacilitiesConstants.CLUB_TICKET_PRICE)) : price;
    }

    public static int CalcClubTicketPrice(Club club, bool facilityIncrease) => (int)CalcClubTicketPricePrecise(club, facilityIncrease);

    public static int CalcSeasonTicketSales(Club clubData) => SeasonTickets(clubData, clubData.Attendance);

    /// <summary>The income from season tickets. A fifth of the crowd has one, for three quarters of the usual price.</summary>
    private static int SeasonTickets(Club club, int attendance)
    {
        float match = attendance / 100f * 20 * (CalcClubTicketPrice(club, true) / 100f * 75);
        return club.League.NumHomeMatches * (int)match;
    }

    /// <summary>The share of the interested people who come at the club's price.</summary>
    private static float Turnout(Club club) => Math.Min(1, WorthOfMatch(club) / LeastTicketPrice);

    /// <summary>What people would pay to see the club in its league.</summary>
    private static float WorthOfMatch(Club club)
    {
        float rating = club.AverageRatingPrecise;
        float league = LeagueData.GetRatingQuick(club.LeagueID);
        return (float)(Math.Pow(rating, 4) * Math.Pow(league, 3) * Math.Pow(rating / league, 4) / FinanceConfig.TicketPriceBaseValue);
    }
}
