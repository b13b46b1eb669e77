namespace Zor.Desktop;

/// <summary>The next opponent beside the user's side.</summary>
public sealed class NextOpponentGalleryPage() : CareerPage("Next opponent", Constants.TACTICS_SQUAD_SCREEN, 209);
