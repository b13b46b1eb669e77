namespace Zor.World;

/// <summary>The transfer windows of an association, and whether one is open.</summary>
public partial class AssociationTransferWindow
{
    /// <summary>The windows, sorted by the month in which they start.</summary>
    public List<TransferWindow> TransferWindows { get; set; } = [];

    public DateTime StartDate { get; set; }

    /// <summary>The last minute of the open window; the minimum date while none is open.</summary>
    public DateTime EndDate { get; set; }

    public DateTime NextStartDate { get; set; }
}
