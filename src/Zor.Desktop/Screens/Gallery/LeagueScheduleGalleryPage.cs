namespace Zor.Desktop;

/// <summary>The match weeks round today.</summary>
public sealed class LeagueScheduleGalleryPage() : CareerPage("League schedule", Constants.LEAGUE_SCHEDULE_SCREEN, 209);
