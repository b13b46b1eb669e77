namespace Zor.Desktop;

/// <summary>The report of the user's last match.</summary>
public sealed class MatchReportGalleryPage() : CareerPage("Match report", Constants.MATCH_REPORT_SCREEN, 212)
{
    protected override object? Subject => FixtureListHelpers.GetLastFixture(Game.GetCurrentUserClubID())?.fixture;
}
