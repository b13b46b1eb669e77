namespace Zor.World;

/// <summary>The values with which a manager is created during a career.</summary>
public sealed record ManagerDataConfig(
    byte Rating,
    short CountryDataID,
    DateTime DateOfBirth,
    string Forename,
    string Surname,
    RGYBCode RGYBCode,
    byte TeamFormation,
    short ClubID,
    ManagerStatus Status
);
