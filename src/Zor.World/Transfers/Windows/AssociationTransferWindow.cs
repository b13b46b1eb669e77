namespace Zor.World;

/// <summary>The transfer windows of an association and where the year stands in them.</summary>
public partial class AssociationTransferWindow
{
    /// <summary>The one that starts in the earlier month first.</summary>
    public List<TransferWindow> TransferWindows { get; set; } = [];

    public DateTime StartDate { get; set; }

    /// <summary>The last minute of the open window; the minimum date while none is open.</summary>
    public DateTime EndDate { get; set; }

    public DateTime NextStartDate { get; set; }
}
