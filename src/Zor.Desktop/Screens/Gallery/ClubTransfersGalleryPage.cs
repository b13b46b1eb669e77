namespace Zor.Desktop;

/// <summary>The moves of the user's club.</summary>
public sealed class ClubTransfersGalleryPage() : CareerPage("Club transfers", Constants.CLUB_TRANSFERS_SCREEN, 231);
