namespace Zor.Desktop;

/// <summary>The page "Tactics" of the sample career.</summary>
public sealed class TacticsGalleryPage() : CareerPage("Tactics", Constants.TACTICS_SCREEN, 208);
