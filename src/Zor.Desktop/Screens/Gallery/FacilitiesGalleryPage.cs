namespace Zor.Desktop;

/// <summary>The site of the user's club.</summary>
public sealed class FacilitiesGalleryPage() : CareerPage("Facilities", Constants.FACILITIES_OVERVIEW_SCREEN, 219);
