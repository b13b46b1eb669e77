namespace Zor.World;

/// <summary>The days of each year on which clubs may trade players.</summary>
public partial class TransferWindow
{
    public short startDay { get; set; }

    public short startMonth { get; set; }

    public short endDay { get; set; }

    public short endMonth { get; set; }

    public bool IsPreSeason { get; set; }
}
