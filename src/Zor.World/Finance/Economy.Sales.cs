namespace Zor.World;

public static partial class Economy
{
    private const int UsualHomeMatches = 20;
    private const double ShopShare = 0.17;

    /// <summary>What the fan shop takes at a home match.</summary>
    public static int GetMerchEstimate(Club clubData, bool facilityIncrease) =>
        (int)
            UserManagerProfileController.ApplyAttributeModifier(
                ManagerAttributes.Merchandise,
                ShopTakings(clubData)
                    * FinanceConfig.MerchSplit
                    * (facilityIncrease ? 1 + Facilities.GetClubzoneRevenueIncrease(FacilitiesConstants.CLUB_MERCHANDISE) : 1)
            );

    /// <summary>What boxes and bars take at a home match.</summary>
    public static int GetHospitalityEstimate(Club clubData, bool facilityIncrease) =>
        (int)(
            ShopTakings(clubData)
            * FinanceConfig.HospitalitySplit
            * (facilityIncrease ? 1 + Facilities.GetClubzoneRevenueIncrease(FacilitiesConstants.CLUB_HOSPITALITY) : 1)
        );

    /// <summary>Half of a season's television money and ticket income.</summary>
    public static int GetHalfAYear(Club club) =>
        (int)(
            (
                WeeksOfYear * CalcWeeklyTvMoney(club, true)
                + UsualHomeMatches * CalcClubTicketPrice(club, true) * CalcClubAttendance(club, false)
            ) * 0.5f
        );

    /// <summary>The balance with which the user begins: half a year's money, and more for a manager with that talent.</summary>
    public static int CalcStartBalance(Club clubData)
    {
        int plain = GetHalfAYear(clubData);
        return UserManagerProfileController.UserHasTrait(ManagerTraitArea.StartingBalance)
            ? (int)UserManagerProfileController.ApplyTrait(ManagerTraitArea.StartingBalance, plain)
            : plain;
    }

    public static int GetStartBalanceManagerIncrease(Club clubData) => CalcStartBalance(clubData) - GetHalfAYear(clubData);

    public static int GetDisplayStartBalance(Club clubData) => CalcStartBalance(clubData) + CalcSeasonTicketSales(clubData);

    /// <summary>What the owners may put in before a season; rich owners give several times as much.</summary>
    public static int CalcChairmanInjection(Club clubData)
    {
        int injection = CalcSeasonTicketSales(clubData) * Generosity();
        return clubData.RichOwners ? injection * Generosity() : injection;
    }

    private static int Generosity() => Game.GetInstance().Random.GetRand() % 2 + 6;

    /// <summary>A hundredth of what the crowd spends besides its tickets.</summary>
    private static double ShopTakings(Club club) => CalcClubAttendance(club, false) * CalcClubTicketPrice(club, false) * ShopShare / 100;
}
