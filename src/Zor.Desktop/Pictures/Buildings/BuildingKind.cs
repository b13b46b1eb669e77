namespace Zor.Desktop;

/// <summary>The buildings of a club that have levels.</summary>
public enum BuildingKind
{
    Stadium,
    Training,
    Youth,
    Scouting,
    ClubZone,
}
