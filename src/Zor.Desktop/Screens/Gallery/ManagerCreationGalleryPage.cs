namespace Zor.Desktop;

/// <summary>The user before the mirror, where there is no 3D.</summary>
public sealed class ManagerCreationGalleryPage() : CareerPage("Your look", Constants.MANAGER_CREATION_SCREEN, 219)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("hair", () => UI.GetInstance().Frame.Node<Avalonia.Controls.Button>("Hair").Press()),
            new("shoes", () => UI.GetInstance().Frame.Node<Avalonia.Controls.Button>("Shoes").Press()),
        ];
}
