using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The user's side for his next match, and what can stand beside the pitch.</summary>
public sealed class TacticsGalleryPage() : CareerPage("Tactics", Constants.TACTICS_SCREEN, 208)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [new("roles", () => Press("RolesButton")), new("saved formations", () => Press("SaveFormation"))];

    private static void Press(string id) => ((Button)UI.GetInstance().Frame.FindShown(id)!).Press();
}
