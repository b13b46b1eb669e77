namespace Zor.World;

/// <summary>Turns the standing of clubs into money.</summary>
public static partial class Economy
{
    private const int WeeksOfYear = 52;
    private const float StrongTeam = 92;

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

    /// <summary>The usual crowd of a home match. Draws from the career's chance even when the answer does not follow from it.</summary>
    public static int CalcClubAttendance(Club clubData, bool random)
    {
        int turnout = Game.GetInstance().Random.GetRand(85, 90);
        float seats = Club.GetStadiumSize(clubData.ID);
        float fans = clubData.FanbaseSize;
        float visitors = 0.1f * clubData.League.CalcAverageAttendance;
        if (visitors > seats - fans)
            visitors = seats - visitors;
        float home = 0.9f * seats < fans ? 0.9f * seats : fans * (random ? turnout / 100f : 0.875f);
        return (int)Math.Min(visitors + home, seats);
    }

    public static int CalcWeeklyTvMoney(Club clubData, bool facilityIncrease)
    {
        double season = SeasonTvMoney(clubData);
        return facilityIncrease
            ? (int)(season / WeeksOfYear * (1 + Facilities.GetClubzoneRevenueIncrease(FacilitiesConstants.CLUB_TV_REVENUE)))
            : (int)season / WeeksOfYear;
    }

    /// <summary>What the name on the shirts is worth in a season.</summary>
    public static int CalcSponsorshipMoney(Club clubData) =>
        (int)(
            (float)Math.Pow(clubData.AverageRatingPrecise / StrongTeam, 18)
            * (float)FinanceConfig.SponsorshipBaseValue
            / (clubData.Division + 1)
        );

    /// <summary>A fifth of the crowd pays three quarters of the price.</summary>
    public static int CalcSeasonTicketSales(Club clubData)
    {
        float match = clubData.Attendance / 100f * 20 * (CalcClubTicketPrice(clubData, true) / 100f * 75);
        return clubData.League.NumHomeMatches * (int)match;
    }

    private static double SeasonTvMoney(Club club)
    {
        float rating = club.AverageRatingPrecise;
        float league = LeagueData.GetRatingQuick(club.LeagueID);
        float top = LeagueData.GetTopLeagueRatingQuick();
        float best = Association
            .Leagues(club.League.AssociationID)
            .Select(other => LeagueData.GetRatingQuick(other.Id))
            .DefaultIfEmpty()
            .Max();
        if (best == 0)
            best = Math.Max(league, top);
        return Math.Pow(league / top, 18)
            * FinanceConfig.TVMoneyBaseValue
            / (club.Division + 1)
            * Math.Pow(rating / league, 4)
            * Math.Pow(best / top, 6);
    }
}
