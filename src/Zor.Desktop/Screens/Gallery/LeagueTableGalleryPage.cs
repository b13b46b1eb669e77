namespace Zor.Desktop;

/// <summary>The league of the user's club late in the season.</summary>
public sealed class LeagueTableGalleryPage() : CareerPage("League table", Constants.LEAGUE_TABLE_SCREEN, 210)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [new("home and away", () => Turn(1)), new("form", () => Turn(2)), new("attendance", () => Turn(3))];

    private static void Turn(int view) => ((Tabs)Node.Find("TableViews")!).SelectedIndex = view;
}
