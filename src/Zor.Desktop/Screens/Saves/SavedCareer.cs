namespace Zor.Desktop;

/// <summary>Reads a saved career while its bar fills, and opens it.</summary>
public sealed class SavedCareer : LoadingPage
{
    /// <param name="opened">What follows once it is open.</param>
    public static void Open(int slot, Action? opened = null)
    {
        if (RemoteConfig.Now.DisableLoading)
        {
            Helpers.ShowToast(Translation.GetText("loading-disabled"), ToastKind.Bad);
            return;
        }
        var page = new SavedCareer();
        // Whatever ends the game from here on must find no career that it could save.
        LeaveCareer.Drop();
        Stage.Current!.Page.Show(page, from: 1);
        _ = Core.Background.Watch(page.Load(slot, opened));
    }

    private async Task Load(int slot, Action? opened)
    {
        bool done = false;
        // From here on the worker owns the world, until the career is read.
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
            return;
        }
        LeaveCareer.ExitGame();
        SaveLoadScreen.ShowFailure(slot);
    }

    /// <summary>Says what the career goes on without.</summary>
    private static void Tell(string title, string text) =>
        ModalController.Instance.ShowConfirmModal(
            title,
            text,
            ModalController.Instance.CloseModal,
            Translation.GetText("continue"),
            hideCloseModalButtons: true
        );
}
