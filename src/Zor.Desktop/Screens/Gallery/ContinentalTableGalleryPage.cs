/*
 * Opens on the Champions League, and its scenes either pick another stage on that page or move the
 * hub to a related screen. Open passes no subject, whereas the World Cup scene names its
 * competition.
 */
using Avalonia.Controls;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>A competition of Europe in spring: the road to the final, with its groups and qualifiers as further scenes.</summary>
public sealed class ContinentalTableGalleryPage() : CareerPage("Continental table", Constants.CONTINENTALCUP_TABLE_SCREEN, 217)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("groups", () => Choose(1)),
            new("qualifiers", () => Choose(0)),
            new("statistics", () => Open(Constants.CONTINENTALCUP_STATS_SCREEN)),
            new("history", () => Open(Constants.CONTINENTALCUP_HISTORY_SCREEN)),
            new("countries", () => Open(Constants.INTERNATIONALCUP_HISTORY_SCREEN)),
            new(
                "countries ahead",
                () => UI.GetInstance().ChangeScreen(Constants.INTERNATIONALCUP_TABLE_SCREEN, (int)CompetitionID.FifaWorldCup)
            ),
        ];

    protected override object? Subject => (int)CompetitionID.UefaChampionsLeague;

    private static void Open(int screen) => UI.GetInstance().ChangeScreen(screen);

    /// <summary>
    /// Takes the last segmented tabs in the visual tree, so the result depends on the order of the
    /// page's controls. It works only while the table page is showing.
    /// </summary>
    private static void Choose(int stage) =>
        UI.GetInstance().Frame.GetVisualDescendants().OfType<Tabs>().Last(tabs => tabs.Classes.Contains("segments")).SelectedIndex = stage;
}
