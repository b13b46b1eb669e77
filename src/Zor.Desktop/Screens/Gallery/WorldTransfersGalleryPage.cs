namespace Zor.Desktop;

/// <summary>The season's dearest moves.</summary>
public sealed class WorldTransfersGalleryPage() : CareerPage("World transfers", Constants.TRANSFERS_WORLD_SCREEN, 232);
