namespace Zor.Desktop;

/// <summary>What the user's club earns beside the pitch.</summary>
public sealed class ClubZoneGalleryPage() : CareerPage("Club zone", Constants.CLUBZONE_ACTIONS_SCREEN, 221);
