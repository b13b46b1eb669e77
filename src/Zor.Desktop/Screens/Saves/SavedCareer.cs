namespace Zor.Desktop;

/// <summary>Loads a saved career behind a progress bar, and opens it.</summary>
public sealed class SavedCareer : LoadingPage
{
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
                Tell(Translation.GetText("history-lost"), Translation.GetText("history-damaged"));
            if (SQLiteService.Current.HasGoneBack)
                Tell(Translation.GetText("history"), Translation.GetText("history-cut"));
            return;
        }
        LeaveCareer.ExitGame();
        SaveLoadScreen.ShowFailure(slot);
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
