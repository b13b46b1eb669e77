namespace Zor.Desktop;

/// <summary>What comes to the user only with a club of his own.</summary>
public sealed class OwnClubGalleryPage() : CareerPage("Own club", Constants.CLUB_OVERVIEW_SCREEN, 219)
{
    public override IReadOnlyList<GalleryScene> Scenes => [new("investors", InvestorObjectiveScreen.Open), new("game over", GoBankrupt)];

    /// <summary>The dialog goes as soon as there is money again, so that comes back after it.</summary>
    private static void GoBankrupt()
    {
        var club = Game.GetInstance().CurrentManagedClub;
        double balance = club.Balance;
        club.Balance = -240_000;
        GameOverModal.Open();
        ModalController.Instance.Top!.DetachedFromVisualTree += (_, _) => club.Balance = balance;
    }
}
