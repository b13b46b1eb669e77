namespace Zor.Desktop;

/// <summary>Young players who came from the user's academy.</summary>
public sealed class YouthReportGalleryPage() : CareerPage("Youth report", Constants.YOUTH_REPORTS_SCREEN, 219);
