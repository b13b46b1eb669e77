using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>The money of the user's club.</summary>
public sealed class FinanceGalleryPage() : CareerPage("Finances", Constants.FINANCE_SCREEN, 216)
{
    internal const int Reports = 3;

    public override IReadOnlyList<GalleryScene> Scenes =>
        [new("detailed", () => Turn(1)), new("by month", () => Turn(2)), new("reports", () => Turn(Reports))];

    internal static void Open(int view)
    {
        UI.GetInstance().ChangeScreen(Constants.FINANCE_SCREEN);
        Turn(view);
    }

    private static void Turn(int view) =>
        UI.GetInstance().Frame.GetVisualDescendants().OfType<Tabs>().First(tabs => Node.GetId(tabs) == "NavBar").SelectedIndex = view;
}
