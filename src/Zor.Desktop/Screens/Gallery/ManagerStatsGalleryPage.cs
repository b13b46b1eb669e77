using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>The user's career after some seasons.</summary>
public sealed class ManagerStatsGalleryPage() : CareerPage("Manager statistics", Constants.MANAGER_STATS_SCREEN, 233)
{
    public override IReadOnlyList<GalleryScene> Scenes => [new("trophies", () => Open(1)), new("records", () => Open(2)), new("hall of fame", () => Open(3))];

    private static void Open(int tab) => UI.GetInstance().Frame.GetVisualDescendants().OfType<Tabs>().Last(tabs => Node.GetId(tabs) == "NavBar").SelectedIndex = tab;
}
