namespace Zor.World;

/// <summary>What the user's club is building.</summary>
public sealed class FacilityManager
{
    /// <summary>Whether anything has ever been begun here.</summary>
    public bool FacilityUnlockInProgress { get; set; }

    /// <summary>One for each facility at most.</summary>
    public List<FacilityUnlock> FacilityUnlocksInProgress { get; set; } = [];

    /// <summary>The facilities where something waits for the user.</summary>
    public OrderedDictionary<int, Facility> FacilityBlobs { get; set; } = [];

    /// <summary>The works that can be finished early: those that were begun last.</summary>
    public FacilityUnlock RewardAdUnlock { get; set; } = new();

    public int BlobsOf(Facility facility) => FacilityBlobs.Values.Count(waiting => waiting == facility);
}
