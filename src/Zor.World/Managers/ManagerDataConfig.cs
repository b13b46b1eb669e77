namespace Zor.World;

/// <summary>What a manager is like who comes into the world during a career.</summary>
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
