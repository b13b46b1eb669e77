namespace Zor.Desktop;

/// <summary>The best of the user's league late in the season.</summary>
public sealed class LeagueStatsGalleryPage() : CareerPage("League statistics", Constants.LEAGUE_STATS_SCREEN, 213);
