namespace Zor.World;

/// <summary>A facility that is being raised to a level.</summary>
public sealed class FacilityUnlock
{
    public int Level { get; set; }

    public Facility FacilityID { get; set; }

    public DateTime UnlockDate { get; set; }
}
