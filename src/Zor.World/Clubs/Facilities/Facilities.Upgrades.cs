namespace Zor.World;

/// <remarks>What the levels of the facilities bring the club.</remarks>
public static partial class Facilities
{
    /// <summary>
    /// The step that an upgrade has reached. Many upgrades rise at every second level of the facility only, some at the odd levels, some at
    /// the even ones.
    /// </summary>
    public static int GetUpgradeLevel(byte facilityUpgrade)
    {
        switch (facilityUpgrade)
        {
            case FacilitiesConstants.TRAINING_GOALKEEPING
            or FacilitiesConstants.TRAINING_ATTACKING
            or FacilitiesConstants.TRAINING_TACTICAL:
                return AtOddLevels(Facility.Training);
            case FacilitiesConstants.TRAINING_DEFENDING or FacilitiesConstants.TRAINING_TECHNICAL or FacilitiesConstants.TRAINING_PHYSICAL:
                return AtEvenLevels(Facility.Training);
            case FacilitiesConstants.YOUTH_RATING:
                return GetFacilityLevel(Facility.YouthAcademy);
            case FacilitiesConstants.YOUTH_ABILITY_REPORT or FacilitiesConstants.YOUTH_TRAINING:
                return AtOddLevels(Facility.YouthAcademy);
            case FacilitiesConstants.YOUTH_COMPATIBILITY or FacilitiesConstants.YOUTH_POTENTIAL_REPORT:
                return AtEvenLevels(Facility.YouthAcademy);
            case FacilitiesConstants.SCOUTING_OVERALL or FacilitiesConstants.SCOUTING_COMPATIBILITY:
                return AtOddLevels(Facility.Scouting);
            case FacilitiesConstants.SCOUTING_POTENTIAL or FacilitiesConstants.SCOUTING_COACH_REPORTS:
                return AtEvenLevels(Facility.Scouting);
            default:
                return Array.IndexOf(FacilitiesConstants.UpgradeGroups[Facility.ClubZone], facilityUpgrade) >= 0
                    ? GetFacilityLevel(Facility.ClubZone)
                    : 0;
        }

        static int AtOddLevels(Facility facility) => (GetFacilityLevel(facility) + 1) / 2;

        static int AtEvenLevels(Facility facility) => GetFacilityLevel(facility) / 2;
    }

    /// <summary>How much an upgrade that is counted adds at a level of its facility.</summary>
    public static int GetUpgradeIncrease(byte facilityUpgrade, int level)
    {
        switch (facilityUpgrade)
        {
            case FacilitiesConstants.TRAINING_CAPACITY:
                return 2 * level;
            case FacilitiesConstants.YOUTH_INTAKE_FREQ:
                return -level;
            case FacilitiesConstants.SCOUTING_REPORT_RETURN_TIME:
                return level;
        }
        int step = StepsOf(facilityUpgrade).LastOrDefault(step => step <= level);
        if (step == 0)
            return facilityUpgrade == FacilitiesConstants.TRAINING_DRILLS ? FacilitiesConfig.TRAINING_DRILLS_BASE_AMOUNT : 0;
        return (int)TreeOf(facilityUpgrade).Levels[step - 1].Benefits.GetValueOrDefault(facilityUpgrade);
    }

    /// <summary>What a club has at a level, of everything that is counted.</summary>
    public static int GetValueForNonStarUpgrade(byte facilityUpgrade, int level)
    {
        int increase = GetUpgradeIncrease(facilityUpgrade, level);
        return facilityUpgrade switch
        {
            FacilitiesConstants.TRAINING_DRILLS => increase
                + (UserManagerProfileController.UserHasTrait(ManagerTraitArea.TrainingSlot) ? 1 : 0),
            FacilitiesConstants.TRAINING_CAPACITY => FacilitiesConfig.TRAINING_CAPACITY_BASE_AMOUNT + increase,
            FacilitiesConstants.YOUTH_INTAKE_SIZE => FacilitiesConfig.YOUTH_INTAKE_SIZE_BASE_AMOUNT + increase,
            FacilitiesConstants.YOUTH_INTAKE_FREQ => FacilitiesConfig.YOUTH_INTAKE_FREQ_BASE_AMOUNT + increase,
            FacilitiesConstants.YOUTH_PER_INTAKE => FacilitiesConfig.YOUTH_PER_INTAKE_BASE_AMOUNT + increase,
            FacilitiesConstants.YOUTH_CAPACITY => FacilitiesConfig.YOUTH_CAPACITY_BASE_AMOUNT + increase,
            FacilitiesConstants.SCOUTING_NO_OF_SCOUTS => FacilitiesConfig.SCOUT_NO_OF_SCOUTS_BASE_AMOUNT + increase,
            FacilitiesConstants.SCOUTING_REPORT_RETURN_TIME => FacilitiesConfig.SCOUT_REPORT_RETURN_TIME_BASE_AMOUNT - increase,
            FacilitiesConstants.SCOUTING_NATIONS => FacilitiesConfig.SCOUT_NATION_BASE_AMOUNT + increase,
            FacilitiesConstants.SCOUTING_POSITION => FacilitiesConfig.SCOUT_POSITION_BASE_AMOUNT + increase,
            FacilitiesConstants.SCOUTING_RESULTS => FacilitiesConfig.SCOUT_RESULTS_RETURNED + increase,
            _ => 0,
        };
    }

    /// <summary>By how many percent a kind of drill works better.</summary>
    public static float GetDrillIncrease(byte facilityUpgrade) =>
        FacilitiesConfig.TRAINING_DRILL_EFFECT * (1 + GetUpgradeLevel(facilityUpgrade));

    /// <summary>By which share the club zone raises an income.</summary>
    public static float GetClubzoneRevenueIncrease(byte facilityUpgrade) =>
        FacilitiesConfig.CLUB_REVENUE_INCREASE * GetUpgradeLevel(facilityUpgrade);

    public static float GetNextLevelClubzoneRevenueIncrease(byte facilityUpgrade) =>
        FacilitiesConfig.CLUB_REVENUE_INCREASE * (GetUpgradeLevel(facilityUpgrade) + 1);

    /// <summary>By how many percent training injures fewer players.</summary>
    public static float GetClubzoneInjuryPrevention() =>
        FacilitiesConfig.CLUB_INJURY_PREVENTION_EFFECT * GetUpgradeLevel(FacilitiesConstants.CLUB_INJURY_PREVENTION);

    /// <summary>By how many percent injuries are shorter.</summary>
    public static float GetClubzoneInjuryRecovery() =>
        FacilitiesConfig.CLUB_INJURY_RECOVERY_EFFECT * GetUpgradeLevel(FacilitiesConstants.CLUB_INJURY_RECOVERY);

    private static FacilityTree TreeOf(byte upgrade) =>
        FacilitiesConstants.CONST_FACILITY_TECH_TREES.Values.First(tree => tree.Levels.Any(level => level.Benefits.ContainsKey(upgrade)));

    /// <summary>The levels at which there is more of something that is counted.</summary>
    private static byte[] StepsOf(byte upgrade) =>
        upgrade switch
        {
            FacilitiesConstants.TRAINING_DRILLS =>
            [
                FacilitiesConfig.TRAINING_DRILL_LEVEL_BENEFIT_1,
                FacilitiesConfig.TRAINING_DRILL_LEVEL_BENEFIT_2,
                FacilitiesConfig.TRAINING_DRILL_LEVEL_BENEFIT_3,
                FacilitiesConfig.TRAINING_DRILL_LEVEL_BENEFIT_4,
                FacilitiesConfig.TRAINING_DRILL_LEVEL_BENEFIT_5,
            ],
            FacilitiesConstants.YOUTH_INTAKE_SIZE =>
            [
                FacilitiesConfig.YOUTH_INTAKE_SIZE_LEVEL_BENEFIT_1,
                FacilitiesConfig.YOUTH_INTAKE_SIZE_LEVEL_BENEFIT_2,
                FacilitiesConfig.YOUTH_INTAKE_SIZE_LEVEL_BENEFIT_3,
                FacilitiesConfig.YOUTH_INTAKE_SIZE_LEVEL_BENEFIT_4,
                FacilitiesConfig.YOUTH_INTAKE_SIZE_LEVEL_BENEFIT_5,
            ],
            FacilitiesConstants.YOUTH_PER_INTAKE =>
            [
                FacilitiesConfig.YOUTH_INTAKE_PER_LEVEL_BENEFIT_1,
                FacilitiesConfig.YOUTH_INTAKE_PER_LEVEL_BENEFIT_2,
                FacilitiesConfig.YOUTH_INTAKE_PER_LEVEL_BENEFIT_3,
                FacilitiesConfig.YOUTH_INTAKE_PER_LEVEL_BENEFIT_4,
                FacilitiesConfig.YOUTH_INTAKE_PER_LEVEL_BENEFIT_5,
            ],
            FacilitiesConstants.YOUTH_CAPACITY =>
            [
                FacilitiesConfig.YOUTH_CAPACITY_LEVEL_BENEFIT_1,
                FacilitiesConfig.YOUTH_CAPACITY_LEVEL_BENEFIT_2,
                FacilitiesConfig.YOUTH_CAPACITY_LEVEL_BENEFIT_3,
                FacilitiesConfig.YOUTH_CAPACITY_LEVEL_BENEFIT_4,
                FacilitiesConfig.YOUTH_CAPACITY_LEVEL_BENEFIT_5,
            ],
            FacilitiesConstants.SCOUTING_NO_OF_SCOUTS =>
            [
                FacilitiesConfig.SCOUT_NUMBER_LEVEL_BENEFIT_1,
                FacilitiesConfig.SCOUT_NUMBER_LEVEL_BENEFIT_2,
                FacilitiesConfig.SCOUT_NUMBER_LEVEL_BENEFIT_3,
                FacilitiesConfig.SCOUT_NUMBER_LEVEL_BENEFIT_4,
                FacilitiesConfig.SCOUT_NUMBER_LEVEL_BENEFIT_5,
            ],
            FacilitiesConstants.SCOUTING_NATIONS =>
            [
                FacilitiesConfig.SCOUT_NATION_LEVEL_BENEFIT_1,
                FacilitiesConfig.SCOUT_NATION_LEVEL_BENEFIT_2,
                FacilitiesConfig.SCOUT_NATION_LEVEL_BENEFIT_3,
                FacilitiesConfig.SCOUT_NATION_LEVEL_BENEFIT_4,
            ],
            FacilitiesConstants.SCOUTING_POSITION =>
            [
                FacilitiesConfig.SCOUT_POSITION_LEVEL_BENEFIT_1,
                FacilitiesConfig.SCOUT_POSITION_LEVEL_BENEFIT_2,
                FacilitiesConfig.SCOUT_POSITION_LEVEL_BENEFIT_3,
                FacilitiesConfig.SCOUT_POSITION_LEVEL_BENEFIT_4,
            ],
            FacilitiesConstants.SCOUTING_RESULTS =>
            [
                FacilitiesConfig.SCOUT_RESULTS_LEVEL_BENEFIT_1,
                FacilitiesConfig.SCOUT_RESULTS_LEVEL_BENEFIT_2,
                FacilitiesConfig.SCOUT_RESULTS_LEVEL_BENEFIT_3,
                FacilitiesConfig.SCOUT_RESULTS_LEVEL_BENEFIT_4,
                FacilitiesConfig.SCOUT_RESULTS_LEVEL_BENEFIT_5,
            ],
            _ => [],
        };
}
