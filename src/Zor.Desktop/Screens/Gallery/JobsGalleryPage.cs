namespace Zor.Desktop;

/// <summary>Clubs without a manager, and those that call the user themselves.</summary>
public sealed class JobsGalleryPage() : CareerPage("Jobs", Constants.BOARD_SCREEN, 218)
{
    public override IReadOnlyList<GalleryScene> Scenes => [new("offers", JobOffersModal.Open), new("sacked", SackedModal.Open)];

    protected override object? Subject => BoardPage.JobOffers;
}
