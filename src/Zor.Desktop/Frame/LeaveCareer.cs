namespace Zor.Desktop;

/// <summary>The way out of a career, back to the title page.</summary>
public static class LeaveCareer
{
    public static void Confirm() =>
        ModalController
            .Instance.ShowConfirmModal(
                Translation.GetText("leave-career"),
                Translation.GetText(UI.IsInMatch ? "match-is-lost" : "leave-career-text"),
                ExitGame,
                Translation.GetText("leave-career"),
                isDanger: true
            )
            .OfferSave(ExitGame);

    /// <summary>Says what the user loses by leaving the career even if he saves it before; empty when that is nothing.</summary>
    public static string LostAllTheSame =>
        CreateClubScreen.AtStake != null || ManagerCreationPage.IsAtStake ? Translation.GetText("create-club-lose-changes")
        : ModalController.Instance.FindModal(nameof(TransferBidsModal)) is TransferBidsModal { HasBid: true }
            ? Translation.GetText("bid-is-lost")
        : "";

    /// <summary>Drops the career and everything that showed it.</summary>
    public static void ExitGame()
    {
        if (UI.Current is { IsBusy: true } busy)
        {
            busy.WhenFree(ExitGame);
            return;
        }
        Drop();
        Stage.Current?.Page.Show(new LandingPage(), from: -1);
    }

    /// <summary>Forgets the career, so that nothing can save it any more. Another page has to follow at once.</summary>
    public static void Drop()
    {
        ModalController.Instance.CloseAllModals();
        CustomerDataController.PayBackUnsaved(Save.saveUID);
        Game.instance?.sqLiteService.CloseConnection();
        Game.instance?.sqLiteDataService?.CloseConnection();
        Game.instance = null;
        Save.CurrentSlot = -1;
        UI.Close();
        GameStateChecker.SetGameStateZor22OutGame();
        ZorTheme.Current.ForgetClub();
    }
}
