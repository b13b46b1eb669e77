namespace Zor.Desktop;

/// <summary>The report of the match of the user in which most happened.</summary>
public sealed class MatchReportGalleryPage() : CareerPage("Match report", Constants.MATCH_REPORT_SCREEN, 212)
{
    protected override object? Subject =>
        Game.CurrentUserClubData!.Schedule.Where(day => day.Played).MaxBy(day => day.Fixture!.goal.Count)?.Fixture;
}
