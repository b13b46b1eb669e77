namespace Zor.Desktop;

/// <summary>The coach's report on the user's squad.</summary>
public sealed class SquadReportGalleryPage() : CareerPage("Coach report", Constants.SQUAD_REPORTS_SCREEN, 215);
