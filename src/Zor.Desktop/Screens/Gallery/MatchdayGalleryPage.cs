namespace Zor.Desktop;

/// <summary>The page "Match day" of the sample career.</summary>
public sealed class MatchdayGalleryPage() : CareerPage("Match day", Constants.MATCHDAY_RESULTS_SCREEN, 207);
