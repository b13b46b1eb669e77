namespace Zor.Desktop;

/// <summary>A player of the user's club as the user sees him.</summary>
public sealed class ProfileGalleryPage() : CareerPage("Player profile", Constants.PLAYER_PROFILE_SCREEN, 213)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [new("attributes", () => Open(1)), new("career", () => Open(2)), new("contract", () => Open(3))];

    protected override object? Subject => Game.GetInstance().CurrentManagedClub.currentTactics.lineUp[10];

    private static void Open(int tab) => ((Tabs)Node.Find("NavigationBar")!).SelectedIndex = tab;
}
