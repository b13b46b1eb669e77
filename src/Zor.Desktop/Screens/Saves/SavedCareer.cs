namespace Zor.Desktop;

/// <summary>Loads a saved career behind a progress bar, and opens it.</summary>
public sealed class SavedCareer : LoadingPage
{
    private static readonly ModalRow Waiting = new("Modals/ConfirmModal", "history") { Name = "WaitForHistory" };

    /// <summary>Whether the user has yet to say if he goes on without the right history. Until then nothing may save the career.</summary>
    public static bool IsInQuestion => Stage.Current?.ModalController.IsModalActive(Waiting.Name) == true;

    /// <param name="opened">Called when the career is open.</param>
    public static void Open(int slot, Action? opened = null)
    {
        if (RemoteConfig.Now.DisableLoading)
        {
            Helpers.ShowToast(Translation.GetText("loading-disabled"), ToastKind.Bad);
            return;
        }
        var page = new SavedCareer();
        // If the game ends while loading, the old career must not be saved over the new one.
        LeaveCareer.Drop();
        Stage.Current!.Back = null;
        Stage.Current.Page.Show(page, from: 1);
        _ = Core.Background.Watch(page.Load(slot, opened));
    }

    private async Task Load(int slot, Action? opened)
    {
        bool done = false;
        // Only this worker thread may use the world until the career is loaded.
        await Core.Background.Run(() =>
        {
            done = Save.LoadData(slot);
        });
        Save.LoadGameFailure = false;
        if (done)
        {
            OpenCareer.Show();
            opened?.Invoke();
            if (Save.HasLostDataPack)
                Tell(Translation.GetText("data-pack-lost"), Translation.GetText("data-pack-gone-career"));
            if (Save.HasLostHistory)
                OfferToWait("history-damaged");
            if (SQLiteService.Current.HasGoneBack)
                OfferToWait("history-cut");
            return;
        }
        LeaveCareer.ExitGame();
        SaveLoadScreen.ShowFailure(slot);
    }

    /// <summary>
    /// Says that the career's two files do not belong together. The right one may be on its way, so the user can leave before a save makes
    /// the other one final.
    /// </summary>
    private static void OfferToWait(TextKey text)
    {
        var question = ModalController.Instance.Show<ConfirmModal>(Waiting);
        question.Populate(
            $"{Translation.GetText(text)}\n\n{Translation.GetText("history-may-come")}",
            LeaveCareer.ExitGame,
            Translation.GetText("leave-career"),
            hideCloseButtons: false
        );
        question.NameCancel(Translation.GetText("continue"));
    }

    /// <summary>Tells the user what is missing from the career.</summary>
    private static void Tell(string title, string text) =>
        ModalController.Instance.ShowConfirmModal(
            title,
            text,
            ModalController.Instance.CloseModal,
            Translation.GetText("continue"),
            hideCloseModalButtons: true
        );
}
