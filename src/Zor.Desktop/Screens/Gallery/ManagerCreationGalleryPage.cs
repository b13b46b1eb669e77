using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The page where the user chooses his look, as it is without 3D.</summary>
public sealed class ManagerCreationGalleryPage() : CareerPage("Your look", Constants.MANAGER_CREATION_SCREEN, 219)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [new("hair", () => Open(CustomisationType.Hair)), new("shoes", () => Open(CustomisationType.Shoes))];

    private static void Open(CustomisationType part) => ((Button)UI.GetInstance().Frame.FindShown($"{part}")!).Press();
}
