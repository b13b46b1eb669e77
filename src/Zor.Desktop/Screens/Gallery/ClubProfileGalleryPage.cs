/*
 * Shows the opponent in the user's next club fixture, or passes null when there is no such
 * fixture. The scenes switch tabs on the page that is already drawn.
 */
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>The page of the club that the user plays next.</summary>
public sealed class ClubProfileGalleryPage() : CareerPage("Another club", Constants.UNMANAGED_OVERVIEW_SCREEN, 215)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("squad", () => Choose(1)),
            new("line-up", () => Choose(4)),
            new("statistics", () => Choose(5)),
            new("history", () => Choose(6)),
        ];

    protected override object? Subject =>
        FixtureListHelpers
            .GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club)
            ?.fixture.OpponentId(Game.GetCurrentUserClubID());

    /// <summary>
    /// Skips tabs classed "segments", so the index goes to the page's main tabs. First throws if
    /// none are found.
    /// </summary>
    private static void Choose(int tab) =>
        UI.GetInstance().Frame.GetVisualDescendants().OfType<Tabs>().First(tabs => !tabs.Classes.Contains("segments")).SelectedIndex = tab;
}
