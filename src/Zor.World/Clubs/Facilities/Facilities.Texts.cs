namespace Zor.World;

/// <remarks>What upgrades are called, and how their steps read.</remarks>
public static partial class Facilities
{
    // csharpier-ignore
    private static readonly Dictionary<byte, TextKey> Names = new()
    {
        [FacilitiesConstants.TRAINING_DRILLS] = "training-drills",
        [FacilitiesConstants.TRAINING_CAPACITY] = "training-capacity",
        [FacilitiesConstants.TRAINING_GOALKEEPING] = "training-type-goalkeeping",
        [FacilitiesConstants.TRAINING_DEFENDING] = "defending",
        [FacilitiesConstants.TRAINING_ATTACKING] = "attacking",
        [FacilitiesConstants.TRAINING_TECHNICAL] = "technical",
        [FacilitiesConstants.TRAINING_TACTICAL] = "tactical",
        [FacilitiesConstants.TRAINING_PHYSICAL] = "training-type-physical",
        [FacilitiesConstants.YOUTH_INTAKE_SIZE] = "youth-intake-size",
        [FacilitiesConstants.YOUTH_INTAKE_FREQ] = "youth-intake-freq",
        [FacilitiesConstants.YOUTH_RATING] = "youth-upgrade-quality",
        [FacilitiesConstants.YOUTH_PER_INTAKE] = "youth-per-intake",
        [FacilitiesConstants.YOUTH_CAPACITY] = "facilities-capacity",
        [FacilitiesConstants.YOUTH_COMPATIBILITY] = "compatibility",
        [FacilitiesConstants.YOUTH_ABILITY_REPORT] = "rating-accuracy",
        [FacilitiesConstants.YOUTH_POTENTIAL_REPORT] = "potential-accuracy",
        [FacilitiesConstants.YOUTH_TRAINING] = "youth-training",
        [FacilitiesConstants.SCOUTING_NO_OF_SCOUTS] = "number-of-scouts",
        [FacilitiesConstants.SCOUTING_REPORT_RETURN_TIME] = "report-return-time",
        [FacilitiesConstants.SCOUTING_NATIONS] = "nations-selectable",
        [FacilitiesConstants.SCOUTING_POSITION] = "positions-selectable",
        [FacilitiesConstants.SCOUTING_RESULTS] = "results-returned",
        [FacilitiesConstants.SCOUTING_OVERALL] = "base-rating",
        [FacilitiesConstants.SCOUTING_POTENTIAL] = "potential-accuracy",
        [FacilitiesConstants.SCOUTING_COMPATIBILITY] = "compatibility-accuracy",
        [FacilitiesConstants.CLUB_TICKET_PRICE] = "ticket-price",
        [FacilitiesConstants.CLUB_TV_REVENUE] = "tv-revenue",
        [FacilitiesConstants.CLUB_MERCHANDISE] = "merchandise",
        [FacilitiesConstants.CLUB_HOSPITALITY] = "hospitality",
        [FacilitiesConstants.CLUB_INJURY_PREVENTION] = "injury-prevention",
        [FacilitiesConstants.CLUB_INJURY_RECOVERY] = "injury-recovery",
        [FacilitiesConstants.SCOUTING_COACH_REPORTS] = "coach-report-title",
    };

    public static string GetUpgradeName(byte facilityUpgrade) =>
        Names.TryGetValue(facilityUpgrade, out TextKey? key) ? Translation.GetText(key) : "UNKNOWN";

    /// <summary>Whether an upgrade comes in steps; all others are counted.</summary>
    public static bool ShouldUpgradeShowStarRating(byte facilityUpgrade) =>
        facilityUpgrade
            is >= FacilitiesConstants.TRAINING_GOALKEEPING
                and <= FacilitiesConstants.TRAINING_PHYSICAL
                or FacilitiesConstants.YOUTH_RATING
                or >= FacilitiesConstants.YOUTH_COMPATIBILITY
                and <= FacilitiesConstants.YOUTH_TRAINING
                or >= FacilitiesConstants.SCOUTING_OVERALL
                and <= FacilitiesConstants.CLUB_MERCHANDISE
                or FacilitiesConstants.CLUB_HOSPITALITY
                or FacilitiesConstants.CLUB_INJURY_PREVENTION
                or FacilitiesConstants.CLUB_INJURY_RECOVERY
                or FacilitiesConstants.SCOUTING_COACH_REPORTS;

    /// <summary>Whether a step is shown as a mere star, without an amount.</summary>
    public static bool ShowStarForUpgrade(byte facilityUpgrade) =>
        facilityUpgrade
            is FacilitiesConstants.YOUTH_RATING
                or >= FacilitiesConstants.YOUTH_COMPATIBILITY
                and <= FacilitiesConstants.YOUTH_TRAINING
                or FacilitiesConstants.SCOUTING_POTENTIAL
                or FacilitiesConstants.SCOUTING_COMPATIBILITY;

    /// <summary>What one more step of an upgrade gains.</summary>
    public static string GetUpgradeIncreaseString(byte facilityUpgrade)
    {
        switch (facilityUpgrade)
        {
            case >= FacilitiesConstants.TRAINING_GOALKEEPING and <= FacilitiesConstants.TRAINING_PHYSICAL:
                return Percent(FacilitiesConfig.TRAINING_DRILL_EFFECT);
            case FacilitiesConstants.YOUTH_RATING:
                return Cultures.More($"{FacilitiesConfig.YOUTH_ABILITY_INCREASE}");
            case FacilitiesConstants.YOUTH_COMPATIBILITY or FacilitiesConstants.SCOUTING_COMPATIBILITY:
                return Percent(FacilitiesConfig.YOUTH_COMPATIBLITY_EFFECT);
            case FacilitiesConstants.YOUTH_ABILITY_REPORT
            or FacilitiesConstants.YOUTH_POTENTIAL_REPORT
            or FacilitiesConstants.SCOUTING_OVERALL
            or FacilitiesConstants.SCOUTING_POTENTIAL:
                return FacilitiesConfig.RANGE_DECREASE_AMOUNT.ToString(AppState.Culture);
            case FacilitiesConstants.YOUTH_TRAINING:
                return Percent(FacilitiesConfig.YOUTH_TRAINING_EFFECT);
            case FacilitiesConstants.CLUB_TICKET_PRICE:
                return ASeason(Economy.CalcNextLevelTicketIncome());
            case FacilitiesConstants.CLUB_TV_REVENUE:
                return ASeason(Economy.CalcNextLevelTVIncome());
            case FacilitiesConstants.CLUB_MERCHANDISE:
                return ASeason(Economy.GetNextLevelMerchIncome());
            case FacilitiesConstants.CLUB_HOSPITALITY:
                return ASeason(Economy.GetNextLevelHospitalityIncome());
            case FacilitiesConstants.CLUB_INJURY_PREVENTION:
                return Percent(FacilitiesConfig.CLUB_INJURY_PREVENTION_EFFECT);
            case FacilitiesConstants.CLUB_INJURY_RECOVERY:
                return Percent(FacilitiesConfig.CLUB_INJURY_RECOVERY_EFFECT);
            case FacilitiesConstants.SCOUTING_COACH_REPORTS:
                return Cultures.More($"{FacilitiesConfig.SCOUTING_COACH_EFFECT}");
            default:
                return "";
        }

        static string Percent(float value) => Cultures.More(Written.Percent(value));

        static string ASeason(int amount) =>
            Cultures.More(Translation.GetText("amount-a-season", ("Amount", MonetaryHelpers.GetValueTextPrecise(amount, true))));
    }

    /// <summary>An amount with its unit, such as players or drills a week.</summary>
    public static string GetAmountText(byte facilityUpgrade, int amount) =>
        facilityUpgrade switch
        {
            FacilitiesConstants.TRAINING_DRILLS => Translation.GetText("drills-a-week", ("Amount", amount.ToString(AppState.Culture))),
            FacilitiesConstants.TRAINING_CAPACITY
            or FacilitiesConstants.YOUTH_INTAKE_SIZE
            or FacilitiesConstants.YOUTH_PER_INTAKE
            or FacilitiesConstants.SCOUTING_RESULTS => Counted.Players(amount),
            FacilitiesConstants.YOUTH_INTAKE_FREQ => Counted.Weeks(amount),
            FacilitiesConstants.SCOUTING_REPORT_RETURN_TIME => Counted.Days(amount),
            _ => amount.ToString(AppState.Culture),
        };
}
