namespace Zor.World;

/// <summary>The training ground, academy, scouting network and club zone of the user's club: how far they are built, and what the next level asks for.</summary>
public static partial class Facilities
{
    private const int BestRating = 99;

    /// <summary>
    /// The most that a building costs for each of its levels, as a share of half a year's money, so that small clubs can build too.
    /// </summary>
    private const double MostOfHalfAYear = 0.08;

    /// <summary>How much dearer each further level is; beyond this the last ones would never be worth their price.</summary>
    private const double GrowthOfCost = 1.1;

    private const double SeasonsToEarnClubZone = 2;

    /// <summary>0 before the user has a club.</summary>
    public static int GetFacilityLevel(Facility id) =>
        Game.CurrentUserClub is { } club && Game.GetInstance().g_ClubFacilities.TryGetValue(club.ClubID, out var built)
            ? built.FacilityLevels[id]
            : 0;

    public static int GetNumLevels(Facility facilityID) => FacilitiesConstants.CONST_FACILITY_TECH_TREES[facilityID].Levels.Count;

    /// <summary>Null at the top.</summary>
    public static FacilityLevel? GetNextLevel(Facility id) =>
        FacilitiesConstants.CONST_FACILITY_TECH_TREES[id].Levels.ElementAtOrDefault(GetFacilityLevel(id));

    /// <summary>The club zone costs what its new level earns in two seasons; the others grow dear with the level and with the club.</summary>
    public static int GetNextLevelCost(Facility facilityID, int upgradeLevel)
    {
        if (facilityID == Facility.ClubZone)
            return (int)(
                SeasonsToEarnClubZone
                * (
                    (double)Economy.GetNextLevelHospitalityIncome()
                    + Economy.GetNextLevelMerchIncome()
                    + Economy.CalcNextLevelTicketIncome()
                    + Economy.CalcNextLevelTVIncome()
                )
            );
        var club = Game.CurrentUserClubData!;
        double strength = Math.Pow(BestRating, 9) / Math.Pow(club.AverageRating, 9);
        return (int)
            Math.Min(
                FacilitiesConfig.FACILITY_UPGRADE_COST * Math.Pow(upgradeLevel, GrowthOfCost) / strength,
                MostOfHalfAYear * upgradeLevel * Economy.GetHalfAYear(club)
            );
    }

    public static string GetFacilityName(Facility facilityID) =>
        Translation.GetText(
            facilityID switch
            {
                Facility.ClubZone => "club-zone",
                Facility.YouthAcademy => "youth-academy",
                Facility.Training => "training",
                Facility.Scouting => "facilities-name-scouting-network",
                _ => "unknown",
            }
        );

    public static string GetAnalyticsName(Facility tree) =>
        tree switch
        {
            Facility.ClubZone => "clubZone",
            Facility.YouthAcademy => "youth",
            Facility.Training => "training",
            Facility.Scouting => "scout",
            _ => "",
        };

    /// <summary>The page of a facility.</summary>
    public static int GetScreenID(Facility facilityID) =>
        facilityID switch
        {
            Facility.YouthAcademy => Constants.YOUTH_SCREEN,
            Facility.Training => Constants.TRAINING_SCREEN,
            Facility.Scouting => Constants.SCOUT_SCREEN,
            _ => Constants.CLUBZONE_SCREEN,
        };

    /// <summary>The facility that a page belongs to; the club zone for pages of none.</summary>
    public static Facility GetFacilityConstantFromScreenID(int screenID) =>
        screenID switch
        {
            Constants.TRAINING_SCREEN
            or Constants.TRAINING_DRILLS_SCREEN
            or Constants.TRAINING_UPGRADES_SCREEN
            or Constants.TRAINING_REPORTS_SCREEN => Facility.Training,
            Constants.SCOUT_SCREEN
            or Constants.SCOUT_ASSIGNMENTS_SCREEN
            or Constants.SCOUT_UPGRADES_SCREEN
            or Constants.SCOUT_REPORTS_SCREEN => Facility.Scouting,
            Constants.YOUTH_SCREEN or Constants.YOUTH_UPGRADES_SCREEN or Constants.YOUTH_PLAYERS_SCREEN or Constants.YOUTH_REPORTS_SCREEN =>
                Facility.YouthAcademy,
            _ => Facility.ClubZone,
        };

    public static void AddStadiumSeats(short clubId, int seats) => Game.GetInstance().g_ClubFacilities[clubId].AddedStadiumSeats += seats;

    /// <summary>The seats that a club has built since the career began.</summary>
    public static int AddedStadiumSeats(short clubId) =>
        Game.GetInstance().g_ClubFacilities.TryGetValue(clubId, out var built) ? built.AddedStadiumSeats : 0;
}
