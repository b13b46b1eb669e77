namespace Zor.Desktop;

/// <summary>The best of the user's squad this season.</summary>
public sealed class SquadStatsGalleryPage() : CareerPage("Squad statistics", Constants.SQUAD_STATS_SCREEN, 214);
