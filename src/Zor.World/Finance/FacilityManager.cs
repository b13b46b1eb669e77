namespace Zor.World;

/// <summary>What the user's club is building.</summary>
public sealed class FacilityManager
{
    public bool FacilityUnlockInProgress { get; set; }

    public List<FacilityUnlock> FacilityUnlocksInProgress { get; set; } = [];

    public OrderedDictionary<int, Facility> FacilityBlobs { get; set; } = [];

    /// <summary>The one that can be finished early.</summary>
    public FacilityUnlock RewardAdUnlock { get; set; } = new();
}
