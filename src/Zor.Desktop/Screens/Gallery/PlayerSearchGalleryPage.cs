using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>The search for players, from the lists to what it finds.</summary>
public sealed class PlayerSearchGalleryPage() : CareerPage("Player search", Constants.TRANSFER_PLAYER_SEARCH_SCREEN, 230)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new(
                "found",
                () =>
                {
                    Press("DC");
                    Press("SearchBtn");
                },
                IsWorking: IsSearching
            ),
            new("free agents", () => ((Tabs)Node.Find("Lists")!).SelectedIndex = (int)SearchTab.FreeAgents),
            new(
                "by name",
                () => UI.GetInstance().ChangeScreen(Constants.TRANSFER_PLAYER_SEARCH_SCREEN, "rov", forceRedraw: true),
                IsWorking: IsSearching
            ),
            new(
                "attributes",
                () =>
                    AttributeSearchModal.Open(
                        [
                            new AttributeSearch
                            {
                                attributeID = 4,
                                minimumValue = 70,
                                maximumValue = 100,
                            },
                        ],
                        () => { }
                    )
            ),
        ];

    private static bool IsSearching() =>
        UI.GetInstance().Frame.GetVisualDescendants().OfType<PlayerSearchPage>().Any(page => page.IsSearching);

    private static void Press(string id) => ((Avalonia.Controls.Button)Node.Find(id)!).Press();
}
