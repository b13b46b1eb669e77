namespace Zor.Desktop;

/// <summary>The search for clubs.</summary>
public sealed class ClubSearchGalleryPage() : CareerPage("Club search", Constants.CLUB_SEARCH_SCREEN, 233);
