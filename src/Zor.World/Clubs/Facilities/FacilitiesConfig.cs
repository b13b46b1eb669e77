namespace Zor.World;

/// <summary>The numbers behind the facilities: prices, levels and effects.</summary>
public sealed class FacilitiesConfig : DebugDataController
{
    /// <summary>The price on which the cost of every level is based.</summary>
    public static int FACILITY_UPGRADE_COST = 2_500_000;

    /// <summary>What clubs have before the first step of an upgrade.</summary>
    public static int TRAINING_DRILLS_BASE_AMOUNT = 2;
    public static int TRAINING_CAPACITY_BASE_AMOUNT = 24;
    public static int YOUTH_INTAKE_SIZE_BASE_AMOUNT = 3;
    public static int YOUTH_INTAKE_FREQ_BASE_AMOUNT = 26;
    public static int YOUTH_PER_INTAKE_BASE_AMOUNT = 1;
    public static int YOUTH_CAPACITY_BASE_AMOUNT = 5;
    public static int SCOUT_REPORT_RETURN_TIME_BASE_AMOUNT = 14;
    public static int SCOUT_NO_OF_SCOUTS_BASE_AMOUNT = 1;
    public static int SCOUT_NATION_BASE_AMOUNT = 1;
    public static int SCOUT_POSITION_BASE_AMOUNT = 1;
    public static int SCOUT_RESULTS_RETURNED = 2;

    /// <summary>The levels of a facility at which an upgrade takes its steps.</summary>
    public static byte TRAINING_DRILL_LEVEL_BENEFIT_1 = 2;
    public static byte TRAINING_DRILL_LEVEL_BENEFIT_2 = 4;
    public static byte TRAINING_DRILL_LEVEL_BENEFIT_3 = 6;
    public static byte TRAINING_DRILL_LEVEL_BENEFIT_4 = 8;
    public static byte TRAINING_DRILL_LEVEL_BENEFIT_5 = 10;
    public static byte YOUTH_INTAKE_SIZE_LEVEL_BENEFIT_1 = 2;
    public static byte YOUTH_INTAKE_SIZE_LEVEL_BENEFIT_2 = 4;
    public static byte YOUTH_INTAKE_SIZE_LEVEL_BENEFIT_3 = 6;
    public static byte YOUTH_INTAKE_SIZE_LEVEL_BENEFIT_4 = 8;
    public static byte YOUTH_INTAKE_SIZE_LEVEL_BENEFIT_5 = 10;
    public static byte YOUTH_INTAKE_PER_LEVEL_BENEFIT_1 = 1;
    public static byte YOUTH_INTAKE_PER_LEVEL_BENEFIT_2 = 3;
    public static byte YOUTH_INTAKE_PER_LEVEL_BENEFIT_3 = 5;
    public static byte YOUTH_INTAKE_PER_LEVEL_BENEFIT_4 = 7;
    public static byte YOUTH_INTAKE_PER_LEVEL_BENEFIT_5 = 10;
    public static byte YOUTH_CAPACITY_LEVEL_BENEFIT_1 = 1;
    public static byte YOUTH_CAPACITY_LEVEL_BENEFIT_2 = 3;
    public static byte YOUTH_CAPACITY_LEVEL_BENEFIT_3 = 5;
    public static byte YOUTH_CAPACITY_LEVEL_BENEFIT_4 = 7;
    public static byte YOUTH_CAPACITY_LEVEL_BENEFIT_5 = 9;
    public static byte SCOUT_NUMBER_LEVEL_BENEFIT_1 = 1;
    public static byte SCOUT_NUMBER_LEVEL_BENEFIT_2 = 4;
    public static byte SCOUT_NUMBER_LEVEL_BENEFIT_3 = 6;
    public static byte SCOUT_NUMBER_LEVEL_BENEFIT_4 = 8;
    public static byte SCOUT_NUMBER_LEVEL_BENEFIT_5 = 10;
    public static byte SCOUT_NATION_LEVEL_BENEFIT_1 = 2;
    public static byte SCOUT_NATION_LEVEL_BENEFIT_2 = 4;
    public static byte SCOUT_NATION_LEVEL_BENEFIT_3 = 6;
    public static byte SCOUT_NATION_LEVEL_BENEFIT_4 = 8;
    public static byte SCOUT_POSITION_LEVEL_BENEFIT_1 = 3;
    public static byte SCOUT_POSITION_LEVEL_BENEFIT_2 = 5;
    public static byte SCOUT_POSITION_LEVEL_BENEFIT_3 = 7;
    public static byte SCOUT_POSITION_LEVEL_BENEFIT_4 = 9;
    public static byte SCOUT_RESULTS_LEVEL_BENEFIT_1 = 2;
    public static byte SCOUT_RESULTS_LEVEL_BENEFIT_2 = 4;
    public static byte SCOUT_RESULTS_LEVEL_BENEFIT_3 = 6;
    public static byte SCOUT_RESULTS_LEVEL_BENEFIT_4 = 8;
    public static byte SCOUT_RESULTS_LEVEL_BENEFIT_5 = 10;

    /// <summary>The effect of one step, in percent; for the revenue, as a share.</summary>
    public static float TRAINING_DRILL_EFFECT = 5;
    public static float CLUB_REVENUE_INCREASE = 0.025f;
    public static float CLUB_INJURY_PREVENTION_EFFECT = 2.5f;
    public static float CLUB_INJURY_RECOVERY_EFFECT = 5;

    /// <summary>How wide the range is in which a report estimates a player, and how far off the estimate can be.</summary>
    public static int YOUTH_REPORT_MAX_RANGE = 20;
    public static int YOUTH_REPORT_MIN_RANGE = 4;
    public static int SCOUTING_REPORT_MAX_RANGE = 20;
    public static int SCOUTING_REPORT_MIN_RANGE = 4;
    public static int YOUTH_REPORT_MAX_ACCURACY = 3;
    public static int YOUTH_REPORT_MIN_ACCURACY = 1;
    public static int SCOUTING_REPORT_MAX_ACCURACY = 3;
    public static int SCOUTING_REPORT_MIN_ACCURACY = 1;

    /// <summary>What the pages of facilities name as the gain of a step.</summary>
    public static int SCOUTING_COACH_EFFECT = 5;
    public static int RANGE_DECREASE_AMOUNT = -1;
    public static int YOUTH_COMPATIBLITY_EFFECT = 5;
    public static int YOUTH_ABILITY_INCREASE = 10;
    public static int YOUTH_TRAINING_EFFECT = 5;

    /// <summary>Prices in credits.</summary>
    public static int YOUTH_SIGN_CREDITS_AMOUNT = 50;
    public static int SCOUTING_CREDITS_AMOUNT = 50;
    public static int SCOUTING_PLAYER_CREDITS_AMOUNTS = 100;
}
