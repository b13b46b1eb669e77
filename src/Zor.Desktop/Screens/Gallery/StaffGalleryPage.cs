namespace Zor.Desktop;

/// <summary>The people behind the team.</summary>
public sealed class StaffGalleryPage() : CareerPage("Staff", Constants.ASSISTANT_SCREEN, 129);
