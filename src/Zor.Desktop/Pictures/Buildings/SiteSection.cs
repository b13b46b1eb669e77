namespace Zor.Desktop;

/// <summary>The parts of the club's site that the map can show.</summary>
public enum SiteSection
{
    Overview,
    Stadium,
    Training,
    YouthAcademy,
    Scouting,
    ClubZone,
}
