namespace Zor.Desktop;

/// <summary>The user's club and its board.</summary>
public sealed class BoardGalleryPage() : CareerPage("Board", Constants.BOARD_SCREEN, 217);
