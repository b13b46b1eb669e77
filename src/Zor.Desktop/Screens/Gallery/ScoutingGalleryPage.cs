namespace Zor.Desktop;

/// <summary>The scouts, one at home and one away, and the form that sends them out.</summary>
public sealed class ScoutingGalleryPage() : CareerPage("Scouts", Constants.SCOUT_ASSIGNMENTS_SCREEN, 232)
{
    public override IReadOnlyList<GalleryScene> Scenes => [new("form", () => ScoutAssignmentModal.Open(SampleScouts.AtHome, () => { }))];

    protected override object? Subject
    {
        get
        {
            SampleScouts.Send();
            return null;
        }
    }
}
