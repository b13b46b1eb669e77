using Avalonia.Controls;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>A tournament of national teams, with its groups as a further scene.</summary>
public sealed class TournamentGalleryPage() : CareerPage("Tournament", Constants.INTERNATIONALCUP_TABLE_SCREEN, 221)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new(
                "groups",
                () =>
                    UI.GetInstance()
                        .Frame.GetVisualDescendants()
                        .OfType<Tabs>()
                        .Last(tabs => tabs.Classes.Contains("segments"))
                        .SelectedIndex = 0
            ),
        ];

    protected override object? Subject => (int)CompetitionID.Euros;
}
