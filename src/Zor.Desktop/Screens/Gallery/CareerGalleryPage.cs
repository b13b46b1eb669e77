namespace Zor.Desktop;

/// <summary>The career of a player of the user's club, season by season.</summary>
public sealed class CareerGalleryPage() : CareerPage("Player career", Constants.PLAYER_PROFILE_SCREEN, 214)
{
    protected override object? Subject => new PlayerPast(Game.GetInstance().CurrentManagedClub.currentTactics.lineUp[10]);
}
