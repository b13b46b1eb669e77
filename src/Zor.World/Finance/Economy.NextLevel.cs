namespace Zor.World;

/// <remarks>What one more level of the club zone would bring the user's club in a season.</remarks>
public static partial class Economy
{
    public static int CalcNextLevelTicketIncome() => (int)(Season().Matchday * Growth(FacilitiesConstants.CLUB_TICKET_PRICE));

    public static int CalcNextLevelTVIncome() => (int)(Season().TV * Growth(FacilitiesConstants.CLUB_TV_REVENUE));

    public static int GetNextLevelMerchIncome() => (int)(Season().Merch * GrowthOfSales(FacilitiesConstants.CLUB_MERCHANDISE));

    public static int GetNextLevelHospitalityIncome() => (int)(Season().Hospitality * GrowthOfSales(FacilitiesConstants.CLUB_HOSPITALITY));

    private static ClubZoneDetail Season() => new(Game.CurrentUserClubData!);

    private static double Growth(byte upgrade) =>
        (1.0 + Facilities.GetNextLevelClubzoneRevenueIncrease(upgrade)) / (1 + Facilities.GetClubzoneRevenueIncrease(upgrade)) - 1;

    /// <summary>How much sales grow. People who pay more for a ticket also spend more on other things.</summary>
    private static double GrowthOfSales(byte upgrade) => (1 + Growth(upgrade)) * (1 + Growth(FacilitiesConstants.CLUB_TICKET_PRICE)) - 1;
}
