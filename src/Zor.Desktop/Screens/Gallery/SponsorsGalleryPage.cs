namespace Zor.Desktop;

/// <summary>Offers for the shirts of the user's club.</summary>
public sealed class SponsorsGalleryPage() : CareerPage("Sponsors", Constants.CLUBZONE_REPORTS_SCREEN, 218);
