namespace Zor.Desktop;

/// <summary>Shows the career that has just been made or loaded.</summary>
public static class OpenCareer
{
    public static UI Show()
    {
        Game.GetInstance().CheckForTicketPriceError();
        var hub = new UI();
        Game.GetInstance().App.screenStack.Clear();
        HomeModals.Follow(hub);
        TutorialController.Follow(hub);
        Links.Spotlight = () => ShopModalController.Open(ShopModalController.ScreenTypes.Spotlight);
        hub.ChangeScreen(UI.FirstScreen, forceRedraw: true);
        Stage.Current?.Page.Show(hub.Frame, from: 1);
        GameStateChecker.SetGameStateZor22InGame();
        // An error while the career was being loaded can only be asked about now.
        RuntimeErrorHandler.GetInstance()?.ShowErrorModalOnLoadIfRequired();
        if (Game.CurrentUserClub == null)
            hub.Look(SackedModal.Open);
        else if (Game.GetInstance().jobApplicationManager.OpenOffers.Count > 0)
            hub.Look(JobOffersModal.Open);
        else if (UserManagerProfileController.CanLevelUp())
            hub.Look(LevelupModal.CelebrateLate);
        CreateClubGameOverManager.CheckGameOverOnOpen();
        Rewards.TakeCash();
        return hub;
    }
}
