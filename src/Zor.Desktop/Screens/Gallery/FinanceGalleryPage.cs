using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>The money of the user's club.</summary>
public sealed class FinanceGalleryPage() : CareerPage("Finances", Constants.FINANCE_SCREEN, 216)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [new("detailed", () => Turn(1)), new("by month", () => Turn(2)), new("reports", () => Turn(3))];

    private static void Turn(int view) =>
        UI.GetInstance().Frame.GetVisualDescendants().OfType<Tabs>().First(tabs => Node.GetId(tabs) == "NavBar").SelectedIndex = view;
}
