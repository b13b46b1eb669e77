using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>The report of the user's match with the most goals.</summary>
public sealed class MatchReportGalleryPage() : CareerPage("Match report", Constants.MATCH_REPORT_SCREEN, 212)
{
    private const float LateInTheMatch = 80;

    private WatchedMatch? watched;

    public override IReadOnlyList<GalleryScene> Scenes =>
        [new("line-ups", () => Open(1)), new("ratings", () => Open(2)), new("on the pitch", LookBack)];

    protected override object? Subject =>
        Game.CurrentUserClubData!.Schedule.Where(day => day.Played).MaxBy(day => day.Fixture!.score.Sum(goals => goals))?.Fixture;

    /// <summary>Opens the report as if the user had just watched the match.</summary>
    private void LookBack()
    {
        var hub = UI.GetInstance();
        watched ??= new WatchedMatch(MatchGalleryPage.Begin(LateInTheMatch));
        watched.Controller.MatchdayData.coreFixture = (Fixture)Subject!;
        hub.LastMatch = watched;
        hub.ChangeScreen(Constants.MATCH_REPORT_SCREEN, Subject, forceRedraw: true);
        Open(3);
    }

    private static void Open(int tab) =>
        UI.GetInstance().Frame.GetVisualDescendants().OfType<Tabs>().Last(tabs => Node.GetId(tabs) == "NavBar").SelectedIndex = tab;
}
