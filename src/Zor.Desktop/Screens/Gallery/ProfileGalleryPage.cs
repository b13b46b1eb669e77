namespace Zor.Desktop;

/// <summary>A player of the user's club as the user sees him.</summary>
public sealed class ProfileGalleryPage() : CareerPage("Player profile", Constants.PLAYER_PROFILE_SCREEN, 213)
{
    protected override object? Subject => Game.GetInstance().CurrentManagedClub.currentTactics.lineUp[10];
}
