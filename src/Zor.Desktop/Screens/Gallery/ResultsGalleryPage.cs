namespace Zor.Desktop;

/// <summary>The evening after the user's match.</summary>
public sealed class ResultsGalleryPage() : CareerPage("Results", Constants.MATCHDAY_RESULTS_SCREEN, 211);
