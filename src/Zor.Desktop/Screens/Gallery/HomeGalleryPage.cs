namespace Zor.Desktop;

/// <summary>The user's home between two matches.</summary>
public sealed class HomeGalleryPage() : CareerPage("Home", Constants.CLUB_OVERVIEW_SCREEN, 206)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("investor", () => BoardGalleryPage.MeetInvestor(BoardGalleryPage.Building(), Constants.CLUB_OVERVIEW_SCREEN)),
            new("invitations", PreSeasonCompModal.Open),
            new("season over", EndSeason),
            new("tutorial", ShowTutorial),
            new("handbook", () => ManagerHandbookModal.Open()),
            new("settings", SettingsModal.Show),
        ];

    private static void ShowTutorial()
    {
        TutorialController.ShowTutorial(Constants.CLUB_OVERVIEW_SCREEN);
        ((TutorialHolderPanel)ModalController.Instance.Top!).ShowStep(4);
    }

    /// <summary>Draws the page as it would be in summer, and sets the calendar back at once.</summary>
    private static void EndSeason()
    {
        var game = Game.GetInstance();
        var today = game.CurrentDate;
        game.CurrentDate = today.AddMonths(3);
        UI.GetInstance().ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN, forceRedraw: true);
        game.CurrentDate = today;
    }
}
