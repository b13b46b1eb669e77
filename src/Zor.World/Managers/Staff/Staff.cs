/*
 * Holds the data of one staff member and the numbers for types and attributes, and looks members
 * up by id in g_staffdata, with a blank member for unknown ids.
 */
namespace Zor.World;

/// <summary>A member of a club's staff: an assistant, a coach, a scout or a physio.</summary>
public sealed partial class Staff
{
    public const short TYPE_ALL = -1;

    /// <summary>
    /// The types are also places in BaseWages, so a new type needs a wage there.
    /// </summary>
    public const byte ASSISTANT_MANAGER = 0;
    public const byte COACH = 1;
    public const byte SCOUT = 2;
    public const byte PHYSIO = 3;

    /// <summary>
    /// Places in a member's attribute array. CreateCoachAttributes loops from 0 to 6 and computes 0
    /// to 3 from the speciality, so the order matters.
    /// </summary>
    public const byte DEFENSIVE_COACHING = 0;
    public const byte ATTACKING_COACHING = 1;
    public const byte TECHNICAL_COACHING = 2;
    public const byte PHYSICAL_COACHING = 3;
    public const byte FITNESS_COACHING = 4;
    public const byte SETPIECE_COACHING = 5;
    public const byte GOALKEEPER_COACHING = 6;
    public const byte JUDGING_PLAYER_ABILITY = 7;
    public const byte JUDGING_PLAYER_POTENTIAL = 8;
    public const byte PHYSIOTHERAPY = 9;
    public const byte NUM_STAFF_ATTRIBUTES = 10;

    /// <summary>
    /// Shared by all lookups that find nobody, so it must never be changed.
    /// </summary>
    private static readonly Staff Nobody = new();

    public string Name { get; set; } = "";

    public int Type { get; set; }

    public int CountryDataID { get; set; }

    public int Attributes { get; set; }

    /// <summary>From 0 to 10.</summary>
    public int Rating { get; set; }

    /// <summary>The club where the member works; 0 for none.</summary>
    public short ClubID { get; set; }

    /// <summary>
    /// An unknown id gives 0, the same number as ASSISTANT_MANAGER.
    /// </summary>
    public static int GetType(int staffID) => Of(staffID).Type;

    public static short GetClubID(int staffID) => Of(staffID).ClubID;

    private static Staff Of(int staffID) => Game.GetInstance().g_staffdata.GetValueOrDefault(staffID) ?? Nobody;
}
