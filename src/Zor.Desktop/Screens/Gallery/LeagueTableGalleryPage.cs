namespace Zor.Desktop;

/// <summary>The league of the user's club late in the season.</summary>
public sealed class LeagueTableGalleryPage() : CareerPage("League table", Constants.LEAGUE_TABLE_SCREEN, 210);
