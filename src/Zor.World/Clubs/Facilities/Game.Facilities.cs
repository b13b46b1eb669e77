namespace Zor.World;

public partial class Game
{
    public FacilityManager FacilityManager { get; set; } = new();

    /// <summary>What the clubs have built that the user has managed, by club.</summary>
    public OrderedDictionary<int, ClubFacilitites> g_ClubFacilities { get; set; } = [];

    public ClubFacilitites CurrentFacilities => g_ClubFacilities[CurrentManagedClubId];
}
