namespace Zor.Desktop;

/// <summary>The season of the user's club.</summary>
public sealed class CalendarGalleryPage() : CareerPage("Season of a club", Constants.SCHEDULE_GRID_SCREEN, 214);
