namespace Zor.World;

/// <summary>Building work at a club.</summary>
public sealed class FacilityUpgrade
{
    public int type { get; set; }

    public short clubid { get; set; }

    public DateTime startdate { get; set; }
}
