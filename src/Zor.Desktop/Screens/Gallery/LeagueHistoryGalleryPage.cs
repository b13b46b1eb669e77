namespace Zor.Desktop;

/// <summary>The champions of the user's league.</summary>
public sealed class LeagueHistoryGalleryPage() : CareerPage("League history", Constants.LEAGUE_HISTORY_SCREEN, 214);
