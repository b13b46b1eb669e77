using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>The report of the match of the user with the most goals.</summary>
public sealed class MatchReportGalleryPage() : CareerPage("Match report", Constants.MATCH_REPORT_SCREEN, 212)
{
    public override IReadOnlyList<GalleryScene> Scenes => [new("line-ups", () => Open(1)), new("ratings", () => Open(2))];

    protected override object? Subject =>
        Game.CurrentUserClubData!.Schedule.Where(day => day.Played).MaxBy(day => day.Fixture!.score.Sum(goals => goals))?.Fixture;

    private static void Open(int tab) =>
        UI.GetInstance().Frame.GetVisualDescendants().OfType<Tabs>().Last(tabs => Node.GetId(tabs) == "NavBar").SelectedIndex = tab;
}
