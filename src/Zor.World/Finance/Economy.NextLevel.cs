namespace Zor.World;

/// <remarks>What one more level of the club zone would bring the user's club in a season.</remarks>
public static partial class Economy
{
    public static int CalcNextLevelTicketIncome()
    {
        var club = Game.CurrentUserClubData!;
        float attendance = CalcClubAttendance(club, false);
        float next = 1 + Facilities.GetNextLevelClubzoneRevenueIncrease(FacilitiesConstants.CLUB_TICKET_PRICE);
        return (int)(
            next * CalcClubTicketPricePrecise(club, false) * attendance * UsualHomeMatches
            - CalcClubTicketPricePrecise(club, true) * attendance * UsualHomeMatches
        );
    }

    public static int CalcNextLevelTVIncome()
    {
        var club = Game.CurrentUserClubData!;
        double week =
            SeasonTvMoney(club) / WeeksOfYear * (1 + Facilities.GetNextLevelClubzoneRevenueIncrease(FacilitiesConstants.CLUB_TV_REVENUE));
        return WeeksOfYear * (int)week - WeeksOfYear * CalcWeeklyTvMoney(club, true);
    }

    public static int GetNextLevelMerchIncome()
    {
        var club = Game.CurrentUserClubData!;
        int season = NextLevelSales(club, FinanceConfig.MerchSplit, FacilitiesConstants.CLUB_MERCHANDISE);
        return (int)WithManager(season) - WeeksOfYear * GetMerchEstimate(club, true);
    }

    public static int GetNextLevelHospitalityIncome()
    {
        var club = Game.CurrentUserClubData!;
        return NextLevelSales(club, FinanceConfig.HospitalitySplit, FacilitiesConstants.CLUB_HOSPITALITY)
            - WeeksOfYear * GetHospitalityEstimate(club, true);
    }

    private static int NextLevelSales(Club club, int split, byte upgrade) =>
        (int)(ShopTakings(club) * split * (1 + Facilities.GetNextLevelClubzoneRevenueIncrease(upgrade)) * WeeksOfYear);
}
