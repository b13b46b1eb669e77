namespace Zor.Desktop;

/// <summary>What training does for the squad.</summary>
public sealed class TrainingReportGalleryPage() : CareerPage("Training report", Constants.TRAINING_REPORTS_SCREEN, 241);
