namespace Zor.World;

public partial class AssociationTransferWindow
{
    /// <summary>Whether the year stands in the window before the season: by its months, or always where there is no other.</summary>
    public bool IsPreSeason => TransferWindows.Count == 0 || TransferWindows[^1].IsPreSeasonWindow;
}
