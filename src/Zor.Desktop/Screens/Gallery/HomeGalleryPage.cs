namespace Zor.Desktop;

/// <summary>The user's home between two matches.</summary>
public sealed class HomeGalleryPage() : CareerPage("Home", Constants.CLUB_OVERVIEW_SCREEN, 206)
{
    public override IReadOnlyList<GalleryScene> Scenes => [new("invitations", PreSeasonCompModal.Open)];
}
