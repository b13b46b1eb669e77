namespace Zor.Desktop;

/// <summary>What the world talks about in the middle of a season.</summary>
public sealed class WorldNewsGalleryPage() : CareerPage("World news", Constants.WORLD_NEWS_SCREEN, 207)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [new("statistics", () => Show(NewsFeedTabs.Stats)), new("transfers", () => Show(NewsFeedTabs.Transfers))];

    private static void Show(NewsFeedTabs tab) => UI.GetInstance().ChangeScreen(Constants.WORLD_NEWS_SCREEN, tab, forceRedraw: true);
}
