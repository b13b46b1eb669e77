namespace Zor.Desktop;

/// <summary>A building that can be raised, one that is being raised, and one that is finished.</summary>
public sealed class UpgradeGalleryPage() : CareerPage("Upgrades", Constants.TRAINING_UPGRADES_SCREEN, 220)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("being built", () => UI.GetInstance().ChangeScreen(Constants.YOUTH_UPGRADES_SCREEN)),
            new("finished", () => UI.GetInstance().ChangeScreen(Constants.CLUBZONE_UPGRADE_SCREEN)),
        ];
}
