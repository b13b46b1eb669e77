namespace Zor.Desktop;

/// <summary>The buildings of a club that grow with their level.</summary>
public enum BuildingKind
{
    Stadium,
    Training,
    Youth,
    Scouting,
    ClubZone,
}
