namespace Zor.World;

/// <summary>Turns the standing of clubs into money.</summary>
public static partial class Economy
{
    private const int WeeksOfYear = 52;
    private const int GreatClubs = 5;

    public static int CalcWeeklyTvMoney(Club clubData, bool facilityIncrease)
    {
        double season = SeasonTvMoney(clubData);
        return facilityIncrease
            ? (int)(season / WeeksOfYear * (1 + Facilities.GetClubzoneRevenueIncrease(FacilitiesConstants.CLUB_TV_REVENUE)))
            : (int)season / WeeksOfYear;
    }

    /// <summary>
    /// What a sponsor pays in a season for its name on the shirts. It depends on how near the club is to the best clubs of the day.
    /// </summary>
    /// <param name="ratingOfGreatClubs">
    /// The value of <see cref="RatingOfGreatClubs"/>, for callers who ask about many clubs at once.
    /// </param>
    public static int CalcSponsorshipMoney(Club clubData, float? ratingOfGreatClubs = null) =>
        (int)(
            (float)Math.Pow(clubData.AverageRatingPrecise / (ratingOfGreatClubs ?? RatingOfGreatClubs), 18)
            * (float)FinanceConfig.SponsorshipBaseValue
            / (clubData.Division + 1)
        );

    public static float RatingOfGreatClubs =>
        Game.GetInstance().g_ClubData.Values.Select(club => club.AverageRatingPrecise).OrderDescending().Take(GreatClubs).Average();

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
