namespace Zor.Desktop;

/// <summary>Where one can look on the map of the club's site.</summary>
public enum SiteSection
{
    Overview,
    Stadium,
    Training,
    YouthAcademy,
    Scouting,
    ClubZone,
}
