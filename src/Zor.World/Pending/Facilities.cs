namespace Zor.World;

/// <summary>The user's facilities.</summary>
[Pending("Facilities: all stand at level 3 and earn nothing more.")]
public static partial class Facilities
{
    private const int Level = 3;

    public static void ProcessUpgrades()
    {
    }

    public static int GetFacilityLevel(Facility id) => Level;

    public static int GetUpgradeLevel(byte facilityUpgrade) => Level;

    /// <summary>By how many percent injuries are shorter.</summary>
    public static float GetClubzoneInjuryRecovery() => 0;

    /// <summary>By which share the club zone raises an income.</summary>
    public static float GetClubzoneRevenueIncrease(byte facilityUpgrade) => 0;

    public static float GetNextLevelClubzoneRevenueIncrease(byte facilityUpgrade) => 0;

    public static string GetFacilityName(Facility id) => Translation.GetText(id switch
    {
        Facility.ClubZone => "club-zone",
        Facility.YouthAcademy => "youth-academy",
        Facility.Training => "training",
        Facility.Scouting => "facilities-name-scouting-network",
        _ => "unknown",
    });

    public static void AddStadiumSeats(short clubId, int seats) => DebugZor.Log($"{seats} seats would be added.");

    /// <summary>The seats that a club has built since the career began.</summary>
    public static int AddedStadiumSeats(short clubId) => 0;

    /// <summary>The user's club begins with what it has.</summary>
    public static void ResetFacilities()
    {
    }
}
