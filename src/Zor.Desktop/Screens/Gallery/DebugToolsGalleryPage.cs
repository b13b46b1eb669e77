namespace Zor.Desktop;

/// <summary>What F11 opens in a career that was started with --dev.</summary>
public sealed class DebugToolsGalleryPage() : CareerPage("Developer", Constants.DEBUG_TOOLS_PANEL, 299)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            .. DebugTools
                .TabNames.Skip(1)
                .Index()
                .Select(tab => new GalleryScene(tab.Item.ToLowerInvariant(), () => Open(tab.Index + 1), .3)),
        ];

    private static void Open(int tab) => UI.GetInstance().Frame.Node<Tabs>("Tabs").SelectedIndex = tab;
}
