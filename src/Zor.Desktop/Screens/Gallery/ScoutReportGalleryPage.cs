namespace Zor.Desktop;

/// <summary>What the scouts have found.</summary>
public sealed class ScoutReportGalleryPage() : CareerPage("Scout reports", Constants.SCOUT_REPORTS_SCREEN, 233)
{
    public override IReadOnlyList<GalleryScene> Scenes => [new("filter", () => ((Avalonia.Controls.Button)Node.Find("Filter")!).Press())];

    protected override object? Subject
    {
        get
        {
            SampleScouts.Report();
            return null;
        }
    }
}
