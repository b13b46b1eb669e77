namespace Zor.Desktop;

/// <summary>Reads a saved career while its bar fills, and opens it.</summary>
public sealed class SavedCareer : LoadingPage
{
    public static void Open(int slot)
    {
        var page = new SavedCareer();
        ModalController.Instance.CloseAllModals();
        Stage.Current!.Page.Show(page, from: 1);
        _ = Core.Background.Watch(page.Load(slot));
    }

    private async Task Load(int slot)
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
            if (Save.HasLostDataPack)
                ModalController.Instance.ShowConfirmModal(
                    Translation.GetText("data-pack-lost"),
                    Translation.GetText("data-pack-gone-career"),
                    ModalController.Instance.CloseModal,
                    Translation.GetText("continue"),
                    hideCloseModalButtons: true
                );
            return;
        }
        LeaveCareer.ExitGame();
        SaveLoadScreen.ShowFailure(slot);
    }
}
