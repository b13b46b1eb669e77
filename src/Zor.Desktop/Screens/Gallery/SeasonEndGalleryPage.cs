using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>The review of a season, with each of its tabs.</summary>
public sealed class SeasonEndGalleryPage() : CareerPage("Season end", Constants.END_OF_SEASON_SCREEN, 232)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [new("board", () => Open(1)), new("finances", () => Open(2)), new("winners", () => Open(3)), new("team", () => Open(4))];

    protected override object? Subject =>
        new EndOfSeasonData(
            Game.GetInstance().ManagedClubProfile,
            Season.GetPreviousSeasonID(Season.GetCurrentSeasonID()),
            new FinanceReport(null),
            LeagueReplay.PlacesOf(Game.GetCurrentUserClubID()),
            StadiumBuilder.GetAverageAttendance(Game.GetCurrentUserClubID())
        );

    private static void Open(int tab) =>
        UI.GetInstance().Frame.GetVisualDescendants().OfType<Tabs>().Last(tabs => Node.GetId(tabs) == "NavBar").SelectedIndex = tab;
}
