namespace Zor.Desktop;

/// <summary>The second competition of Europe between two rounds.</summary>
public sealed class ContinentalScheduleGalleryPage() : CareerPage("Continental schedule", Constants.CONTINENTALCUP_SCHEDULE_SCREEN, 218)
{
    protected override object? Subject => (int)CompetitionID.UefaEuropaLeague;
}
