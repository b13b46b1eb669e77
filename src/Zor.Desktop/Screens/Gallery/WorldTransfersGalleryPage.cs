namespace Zor.Desktop;

/// <summary>The most expensive transfers of the season.</summary>
public sealed class WorldTransfersGalleryPage() : CareerPage("World transfers", Constants.TRANSFERS_WORLD_SCREEN, 232);
