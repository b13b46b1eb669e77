namespace Zor.World;

/// <summary>What a club builds beside its stadium.</summary>
public enum Facility
{
    ClubZone = 0,
    YouthAcademy = 1,
    Training = 2,
    Scouting = 3,
}
