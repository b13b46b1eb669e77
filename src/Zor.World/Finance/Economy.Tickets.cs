namespace Zor.World;

/// <remarks>What people pay to come in.</remarks>
public static partial class Economy
{
    /// <param name="facilityIncrease">Whether the user's club zone counts.</param>
    public static float CalcClubTicketPricePrecise(Club clubData, bool facilityIncrease)
    {
        float rating = clubData.AverageRatingPrecise;
        float league = LeagueData.GetRatingQuick(clubData.LeagueID);
        float price = (float)(
            Math.Pow(rating, 4) * Math.Pow(league, 3) * Math.Pow(rating / league, 4) / FinanceConfig.TicketPriceBaseValue
        );
        return facilityIncrease ? price * (1 + Facilities.GetClubzoneRevenueIncrease(FacilitiesConstants.CLUB_TICKET_PRICE)) : price;
    }

    public static int CalcClubTicketPrice(Club club, bool facilityIncrease) => (int)CalcClubTicketPricePrecise(club, facilityIncrease);

    /// <summary>A fifth of the crowd pays three quarters of the price.</summary>
    public static int CalcSeasonTicketSales(Club clubData)
    {
        float match = clubData.Attendance / 100f * 20 * (CalcClubTicketPrice(clubData, true) / 100f * 75);
        return clubData.League.NumHomeMatches * (int)match;
    }
}
