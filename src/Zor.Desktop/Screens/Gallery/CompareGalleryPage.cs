namespace Zor.Desktop;

/// <summary>A player of the user's club beside the next best for his place.</summary>
public sealed class CompareGalleryPage() : CareerPage("Compare players", Constants.PLAYER_COMPARE_SCREEN, 213)
{
    protected override object? Subject => Game.GetInstance().CurrentManagedClub.currentTactics.lineUp[10];
}
