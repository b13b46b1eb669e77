namespace Zor.Desktop;

/// <summary>The user's squad.</summary>
public sealed class SquadGalleryPage() : CareerPage("Squad", Constants.SQUAD_LIST_SCREEN, 211);
