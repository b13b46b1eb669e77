namespace Zor.Desktop;

/// <summary>The next level of the training ground.</summary>
public sealed class UpgradeGalleryPage() : CareerPage("Upgrades", Constants.TRAINING_UPGRADES_SCREEN, 220);
