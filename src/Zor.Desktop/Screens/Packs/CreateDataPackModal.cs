using Avalonia.Controls;
using Avalonia.Platform.Storage;

namespace Zor.Desktop;

/// <summary>Asks for the name of a new pack, and writes it with the game's own names; or for the address of one that somebody has put on the web.</summary>
public class CreateDataPackModal : Border
{
    private static readonly ModalRow Row = new("Modals/CreateDataPackModal");

    private TextBox Box => this.Node<TextBox>("BottomPanel/Box");

    private Button Button => this.Node<Button>("BottomPanel/Submit");

    /// <param name="added">There is a new pack in the folder.</param>
    public static void Open(Action added) => Show("create-datapack", "create-datapack-text", "pack-name").Ask(modal => modal.Write(added));

    public static void OpenForAddress(Action added) =>
        Show("pack-from-address", "pack-address-text", "pack-address").Ask(modal => modal.Download(added));

    [TextFamily("", "create-datapack", "create-datapack-text", "pack-from-address", "pack-address-text", "pack-name", "pack-address")]
    private static CreateDataPackModal Show(string title, string text, string field)
    {
        var modal = (CreateDataPackModal)
            ModalController.Instance.DisplayModal(Row, Translation.GetText(title, ("Data Pack", Translation.GetText("datapack"))));
        modal.Node<RichText>("BottomPanel/Words").Text = Translation.GetText(text);
        modal.Box.PlaceholderText = Translation.GetText(field);
        modal.Button.Content = Translation.GetText("confirm");
        return modal;
    }

    private void Ask(Action<CreateDataPackModal> submit)
    {
        Button.OnPress(() => submit(this));
        Box.Focus();
    }

    private async void Write(Action added)
    {
        string name = Box.Text?.Trim() ?? "";
        if (name.Length < DataPackConstants.DataPackNameMinLength || !PictureFile.IsPlainName(name))
        {
            Helpers.ShowToast(
                Translation.GetText("enter-valid-name").Replace("{3}", $"{DataPackConstants.DataPackNameMinLength}"),
                ToastKind.Bad
            );
            return;
        }
        string file = "";
        if (!await Work(() => file = DataPackWriter.Write(name)))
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
        Shell.Current.ShowLoading(Translation.GetText("loading-data-pack"));
        using var downloader = new DataPackDownloader();
        string? fault = await downloader.Download(Box.Text?.Trim() ?? "");
        Shell.Current.HideLoading();
        if (fault != null)
        {
            Helpers.ShowToast(fault, ToastKind.Bad);
            return;
        }
        ModalController.Instance.CloseModal();
        added();
    }

    private static async Task<bool> Work(Action work)
    {
        Shell.Current.ShowLoading(Translation.GetText("writing-data-pack"));
        string? fault = null;
        await Core.Background.Run(() =>
        {
            try
            {
                work();
            }
            catch (Exception problem) when (problem is IOException or UnauthorizedAccessException or WorldDataException)
            {
                fault = problem.Message;
            }
        });
        Shell.Current.HideLoading();
        if (fault != null)
            Helpers.ShowToast(fault, ToastKind.Bad);
        return fault == null;
    }
}
