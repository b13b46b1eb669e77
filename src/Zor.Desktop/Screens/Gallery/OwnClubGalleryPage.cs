namespace Zor.Desktop;

/// <summary>What only a user with a club of his own gets to see: the investors' offers, and the end when the club is bankrupt.</summary>
public sealed class OwnClubGalleryPage() : CareerPage("Own club", Constants.CLUB_OVERVIEW_SCREEN, 219)
{
    public override IReadOnlyList<GalleryScene> Scenes => [new("investors", InvestorObjectiveScreen.Open), new("game over", GoBankrupt)];

    /// <summary>
    /// Shows the dialog of a bankrupt club. The money comes back after it has closed, because it closes by itself once the club can pay.
    /// </summary>
    private static void GoBankrupt()
    {
        var club = Game.GetInstance().CurrentManagedClub;
        double balance = club.Balance;
        club.Balance = -240_000;
        GameOverModal.Open();
        ModalController.Instance.Top!.DetachedFromVisualTree += (_, _) => club.Balance = balance;
    }
}
