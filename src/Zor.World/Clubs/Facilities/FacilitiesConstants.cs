namespace Zor.World;

/// <summary>The upgrades that facilities bring, by id.</summary>
public static partial class FacilitiesConstants
{
    public const byte TRAINING_DRILLS = 0;
    public const byte TRAINING_CAPACITY = 1;
    public const byte TRAINING_GOALKEEPING = 2;
    public const byte TRAINING_DEFENDING = 3;
    public const byte TRAINING_ATTACKING = 4;
    public const byte TRAINING_TECHNICAL = 5;
    public const byte TRAINING_TACTICAL = 6;
    public const byte TRAINING_PHYSICAL = 7;
    public const byte YOUTH_INTAKE_SIZE = 10;
    public const byte YOUTH_INTAKE_FREQ = 11;
    public const byte YOUTH_RATING = 12;
    public const byte YOUTH_PER_INTAKE = 14;
    public const byte YOUTH_CAPACITY = 15;
    public const byte YOUTH_COMPATIBILITY = 16;
    public const byte YOUTH_ABILITY_REPORT = 17;
    public const byte YOUTH_POTENTIAL_REPORT = 18;
    public const byte YOUTH_TRAINING = 19;
    public const byte SCOUTING_NO_OF_SCOUTS = 20;
    public const byte SCOUTING_REPORT_RETURN_TIME = 21;
    public const byte SCOUTING_NATIONS = 22;
    public const byte SCOUTING_POSITION = 23;
    public const byte SCOUTING_RESULTS = 24;
    public const byte SCOUTING_OVERALL = 25;
    public const byte SCOUTING_POTENTIAL = 26;
    public const byte SCOUTING_COMPATIBILITY = 27;
    public const byte CLUB_TICKET_PRICE = 28;
    public const byte CLUB_TV_REVENUE = 29;
    public const byte CLUB_MERCHANDISE = 30;
    public const byte CLUB_HOSPITALITY = 32;
    public const byte CLUB_INJURY_PREVENTION = 34;
    public const byte CLUB_INJURY_RECOVERY = 35;
    public const byte SCOUTING_COACH_REPORTS = 36;

    /// <summary>The upgrades of each facility, in the order in which its page lists them.</summary>
    // csharpier-ignore
    public static readonly IReadOnlyDictionary<Facility, byte[]> UpgradeGroups = new Dictionary<Facility, byte[]>
    {
        [Facility.ClubZone] = [CLUB_TICKET_PRICE, CLUB_TV_REVENUE, CLUB_MERCHANDISE, CLUB_HOSPITALITY, CLUB_INJURY_PREVENTION, CLUB_INJURY_RECOVERY],
        [Facility.YouthAcademy] =
        [
            YOUTH_INTAKE_SIZE, YOUTH_INTAKE_FREQ, YOUTH_PER_INTAKE, YOUTH_CAPACITY, YOUTH_RATING, YOUTH_COMPATIBILITY, YOUTH_ABILITY_REPORT,
            YOUTH_POTENTIAL_REPORT, YOUTH_TRAINING,
        ],
        [Facility.Training] =
        [
            TRAINING_DRILLS, TRAINING_CAPACITY, TRAINING_GOALKEEPING, TRAINING_DEFENDING, TRAINING_ATTACKING, TRAINING_TECHNICAL, TRAINING_TACTICAL,
            TRAINING_PHYSICAL,
        ],
        [Facility.Scouting] =
        [
            SCOUTING_NO_OF_SCOUTS, SCOUTING_REPORT_RETURN_TIME, SCOUTING_RESULTS, SCOUTING_NATIONS, SCOUTING_POSITION, SCOUTING_COMPATIBILITY,
            SCOUTING_POTENTIAL,
        ],
    };
}
