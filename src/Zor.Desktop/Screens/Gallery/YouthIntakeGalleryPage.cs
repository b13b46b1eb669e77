namespace Zor.Desktop;

/// <summary>Boys on trial at the user's academy.</summary>
public sealed class YouthIntakeGalleryPage() : CareerPage("Youth intake", Constants.YOUTH_PLAYERS_SCREEN, 219);
