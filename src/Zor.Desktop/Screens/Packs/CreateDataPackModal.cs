using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Platform.Storage;

namespace Zor.Desktop;

/// <summary>Creates a data pack with the game's own names under a new name, or downloads one from a web address.</summary>
public class CreateDataPackModal : Border
{
    private static readonly ModalRow Row = new("Modals/CreateDataPackModal");

    private CancellationTokenSource? download;

    private TextBox Box => this.Node<TextBox>("BottomPanel/Box");

    private Button Button => this.Node<Button>("BottomPanel/Submit");

    /// <param name="added">Called when a new pack is in the folder.</param>
    public static void Open(Action added) => Show("create-datapack", "create-datapack-text", "pack-name").Ask(modal => modal.Write(added));

    public static void OpenForAddress(Action added) =>
        Show("pack-from-address", "pack-address-text", "pack-address").Ask(modal => modal.Download(added));

    private static CreateDataPackModal Show(TextKey title, TextKey text, TextKey field)
    {
        var modal = (CreateDataPackModal)
            ModalController.Instance.DisplayModal(Row, Translation.GetText(title, ("Data Pack", Translation.GetText("datapack"))));
        modal.Node<RichText>("BottomPanel/Words").Text = Translation.GetText(text);
        modal.Box.PlaceholderText = Translation.GetText(field);
        modal.Box.KeyDown += (_, e) =>
        {
            if (e.Key != Key.Enter)
                return;
            e.Handled = true;
            modal.Button.Press();
        };
        return modal;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        download?.Cancel();
    }

    private void Ask(Action<CreateDataPackModal> submit)
    {
        Button.Content = Translation.GetText("confirm");
        Button.OnPress(() => submit(this));
        Box.Focus();
    }

    private async void Write(Action added)
    {
        string name = Box.Text?.Trim() ?? "";
        string? refusal =
            name.Length < DataPackConstants.DataPackNameMinLength
                ? Translation.GetText("enter-valid-name", ("3", $"{DataPackConstants.DataPackNameMinLength}"))
            : !DataPackFolder.CanBeCalled(name) ? Translation.GetText("pack-name-signs")
            : DataPackFolder.Has(name) ? Translation.GetText("pack-name-taken", ("Name", name))
            : null;
        if (refusal != null)
        {
            Helpers.ShowToast(refusal, ToastKind.Bad);
            return;
        }
        string file = "";
        // A second press would write into the same file.
        Button.IsEnabled = false;
        bool isWritten = await Work(() => file = DataPackWriter.Write(name));
        Button.IsEnabled = true;
        if (!isWritten)
            return;
        added();
        this.Node<RichText>("BottomPanel/Words").Text = Translation.GetText("pack-written", ("File", file));
        Box.IsVisible = false;
        Button.Content = Translation.GetText("open-folder");
        Button.OnPress(() =>
            _ = Core.Background.Watch(
                TopLevel.GetTopLevel(this)!.Launcher.LaunchDirectoryInfoAsync(new DirectoryInfo(Path.GetDirectoryName(file)!))
            )
        );
    }

    private async void Download(Action added)
    {
        using var downloader = new DataPackDownloader();
        using (download = new CancellationTokenSource())
        {
            Button.Content = Translation.GetText("cancel");
            Button.OnPress(download.Cancel);
            Box.IsEnabled = false;
            ShowProgress(0, null);
            this.Node("BottomPanel/Progress").IsVisible = true;
            var (file, fault) = await downloader.Download(Box.Text?.Trim() ?? "", ShowProgress, download.Token);
            download = null;
            if (fault != null)
                await DataPackModal.Tell(fault);
            if (file != null && await DataPackModal.Add(file, isFromWeb: true))
            {
                ModalController.Instance.CloseModal();
                added();
                return;
            }
        }
        this.Node("BottomPanel/Progress").IsVisible = false;
        Box.IsEnabled = true;
        Ask(modal => modal.Download(added));
    }

    private void ShowProgress(long done, long? all)
    {
        var bar = this.Node<FillBar>("BottomPanel/Progress/Bar");
        bar.IsVisible = all > 0;
        bar.FillAmount = all > 0 ? (double)done / all.Value : 0;
        this.Node<TextBlock>("BottomPanel/Progress/Text").Text =
            done == 0 ? Translation.GetText("pack-web-waiting")
            : all > 0 ? Translation.GetText("pack-web-part", ("Done", Megabytes(done)), ("All", Megabytes(all.Value)))
            : Translation.GetText("pack-web-so-far", ("Done", Megabytes(done)));

        static string Megabytes(long bytes) => (bytes / (double)(1 << 20)).ToString("0.0", AppState.Culture);
    }

    private static async Task<bool> Work(Action work)
    {
        string? fault = Translation.GetText("pack-not-written");
        Shell.Current.ShowLoading(Translation.GetText("writing-data-pack"));
        try
        {
            await Core.Background.Run(() =>
            {
                work();
                fault = null;
            });
        }
        finally
        {
            Shell.Current.HideLoading();
        }
        if (fault != null)
            Helpers.ShowToast(fault, ToastKind.Bad);
        return fault == null;
    }
}
