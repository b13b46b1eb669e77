using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Platform.Storage;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>The user picks whose names the football world has: the game's own, or those of a pack.</summary>
public class DataPackModal : Border
{
    private static readonly ModalRow Row = new("Modals/DataPackModal", "choose-data-pack");

    private const double LongestWork = 600;

    private Action chosen = () => { };

    /// <summary>The packs on the list, and what is wrong with each.</summary>
    private List<(int Id, string? Fault, int Unread)> shown = [];
    private WindowBase? window;

    private static DataPackController Controller => DataPackController.GetInstance();

    private StackPanel Content => this.Node<StackPanel>("BottomPanel/Content");

    /// <param name="chosen">Called when the user has chosen a pack, but not when he just closes the dialog.</param>
    /// <param name="isFirst">Whether he has never chosen one. The dialog then stays until he does.</param>
    public static void Open(Action? chosen = null, bool isFirst = false)
    {
        var modal = ModalController.Instance.Show<DataPackModal>(Row with { ClosesByEscape = !isFirst, ClosesByPressBeside = !isFirst });
        modal.Node("TopPanel/CloseBtn").IsVisible = !isFirst;
        modal.Node("BottomPanel/Ways/CreateButton").Classes.Set("primary", !Controller.ShouldForceDataPackSelection());
        modal.chosen = chosen ?? modal.chosen;
        modal.Init();
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        window = TopLevel.GetTopLevel(this) as WindowBase;
        window?.Activated += LookAgain;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        window?.Activated -= LookAgain;
    }

    private void Init()
    {
        AnalyticsController.LogEvent("visitDataPack");
        this.Node<TextBlock>("BottomPanel/Description").Text = Written.Sentences(
            Translation.GetText("data-pack-info2"),
            Translation.GetText(Controller.ShouldForceDataPackSelection() ? "pack-first" : "data-pack-info3")
        );
        var search = this.Node<TextBox>("BottomPanel/SearchText");
        search.PlaceholderText = Translation.GetText("search");
        search.TextChanged += (_, _) => Draw();
        Offer("CreateButton", "pack-write", () => CreateDataPackModal.Open(Read));
        Offer("FileBtn", "pack-from-file", AddFile);
        Offer("FolderBtn", "pack-from-folder", AddFolder);
        Offer("AddressBtn", "pack-from-address", () => CreateDataPackModal.OpenForAddress(Read));
        Read();
    }

    private void Offer(string id, TextKey text, Action press)
    {
        var button = this.Node<Button>("BottomPanel/Ways/" + id);
        button.Content = Translation.GetText(text);
        button.OnPress(press);
    }

    /// <summary>Looks into the folder, which takes a moment where packs have many pictures.</summary>
    private async void Read()
    {
        await Work(() => Controller.GetNamePackList());
        Draw();
        // Enter goes on with the game's own names for whoever has never chosen any. The packs may be read before the dialog is laid out, and
        // the button could not take the focus then.
        if (Controller.ShouldForceDataPackSelection())
            Dispatcher.UIThread.Post(() => Content.FindShown("Select")?.Focus(), DispatcherPriority.Loaded);
    }

    /// <summary>Packs are edited in other programs. One that has been mended there can be used as soon as the user comes back.</summary>
    private async void LookAgain(object? sender, EventArgs e)
    {
        await Core.Background.Run(() => Controller.GetNamePackList());
        // Drawn anew for nothing, the list would lose the press that has brought the window to the front.
        if (!StateOf(Wanted()).SequenceEqual(shown))
            Draw();
    }

    private static List<(int Id, string? Fault, int Unread)> StateOf(List<DataPackEntry> packs) =>
        packs.ConvertAll(pack => (pack.Id, pack.Fault, pack.Unread.Count));

    private List<DataPackEntry> Wanted() => DataPackFolder.List(this.Node<TextBox>("BottomPanel/SearchText").Text?.Trim() ?? "");

    private void Draw()
    {
        Content.Children.Clear();
        Add(new DataPackEntry(DataPackConstants.FakeNamesDataPack, Translation.GetText("no-data-pack"), Rating: 5));
        var packs = Wanted();
        shown = StateOf(packs);
        foreach (var pack in packs)
            Add(pack);
        // Whoever has just begun need not read how to write one.
        if (packs.Count == 0 && !(DataPackFolder.IsEmpty && Controller.ShouldForceDataPackSelection()))
            Content.Children.Add(Pose.Text(Translation.GetText(DataPackFolder.IsEmpty ? "pack-none" : "no-results"), "t2", "wrap"));
    }

    private void Add(DataPackEntry pack)
    {
        // A user who has never chosen a pack can also choose the one in use.
        bool isUsed = Controller.GetSelectedDataPackId() == pack.Id && !Controller.ShouldForceDataPackSelection();
        var select = Pose.Button(Translation.GetText(isUsed ? "pack-in-use" : "pack-use"), () => Choose(pack), "small").Id("Select");
        (select.IsEnabled, select.VerticalAlignment) = (!isUsed && pack.Fault == null, VerticalAlignment.Center);
        // Most newcomers want to go on.
        select.Classes.Set("primary", pack.Id == DataPackConstants.FakeNamesDataPack && Controller.ShouldForceDataPackSelection());
        var stars = new StarRow
        {
            Stars = Math.Round(pack.Rating * 2),
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        };
        ToolTip.SetTip(stars, Translation.GetText("pack-rating"));
        DockPanel.SetDock(select, Dock.Right);
        var words = Pose.Column(2, Pose.Text(pack.Name, "sub", "name"));
        if (pack.Fault != null)
            words.Children.Add(
                new TextBlock
                {
                    Classes = { "small", "wrap" },
                    Foreground = Paint.Neg,
                    Text = pack.Fault,
                }
            );
        else if (pack.Unread.Count > 0)
            words.Children.Add(Pose.Text(Translation.GetText("pack-unread", ("Names", Written.List(pack.Unread))), "small", "t2", "wrap"));
        words.VerticalAlignment = VerticalAlignment.Center;
        Content.Children.Add(
            new Border
            {
                Classes = { "raise" },
                Padding = new Thickness(16, 10),
                MinHeight = 56,
                Child = new DockPanel { HorizontalSpacing = 16, Children = { select, stars, words } },
            }.Id(pack.Name)
        );
    }

    private async void Choose(DataPackEntry pack)
    {
        string? fault = Translation.GetText("data-pack-unreadable");
        // A second press would change the names while the first still does.
        IsEnabled = false;
        await Work(() => fault = Controller.ChangeNamePack(pack.Id, pack.Name));
        IsEnabled = true;
        if (fault != null)
        {
            Helpers.ShowToast(fault, ToastKind.Bad);
            return;
        }
        ImageController.Instance.DeleteImageCacheDirectories();
        Helpers.ShowToast(Translation.GetText("pack-chosen", ("Name", pack.Name)), ToastKind.Good);
        ModalController.Instance.CloseModal();
        chosen();
    }

    private async void AddFile()
    {
        var files = await TopLevel
            .GetTopLevel(this)!
            .StorageProvider.OpenFilePickerAsync(
                new FilePickerOpenOptions { FileTypeFilter = [new FilePickerFileType("JSON") { Patterns = ["*.json"] }] }
            );
        Take(files);
    }

    private async void AddFolder() =>
        Take(await TopLevel.GetTopLevel(this)!.StorageProvider.OpenFolderPickerAsync(new FolderPickerOpenOptions()));

    private async void Take(IReadOnlyList<IStorageItem> found)
    {
        if (found is not [var item, ..] || item.TryGetLocalPath() is not { } path)
            return;
        await Add(path);
        Read();
    }

    /// <summary>Adds a pack to the folder. The user is asked before it replaces one of the same name.</summary>
    /// <param name="isFromWeb">Whether the pack was downloaded as a single file, without its folder.</param>
    /// <returns>False when no pack was added. The user has been told why.</returns>
    public static async Task<bool> Add(string path, bool isFromWeb = false)
    {
        (string? Fault, string? TakenName) answer = (Translation.GetText("data-pack-unreadable"), null);
        await Work(() => answer = DataPackFolder.Add(path, isFromWeb: isFromWeb));
        if (answer.TakenName != null)
        {
            if (!await MayReplace(answer.TakenName))
                return false;
            await Work(() => answer = DataPackFolder.Add(path, replaces: true, isFromWeb));
        }
        if (answer.Fault != null)
            await Tell(answer.Fault);
        return answer.Fault == null;
    }

    /// <summary>
    /// Says why no pack was added, until the user closes the message. The pack's author needs time to find the faulty row.
    /// </summary>
    public static Task Tell(string fault) => Ask("pack-not-added", fault, "close", isNotice: true);

    private static Task<bool> MayReplace(string name) =>
        Ask("pack-replace", Translation.GetText("pack-replace-text", ("Name", name)), "replace", isNotice: false);

    private static Task<bool> Ask(TextKey title, string text, TextKey button, bool isNotice)
    {
        var answer = new TaskCompletionSource<bool>();
        ModalController
            .Instance.ShowConfirmModal(
                Translation.GetText(title),
                text,
                () =>
                {
                    answer.TrySetResult(true);
                    ModalController.Instance.CloseModal();
                },
                Translation.GetText(button),
                hideCloseModalButtons: isNotice,
                isDanger: !isNotice
            )
            .DetachedFromVisualTree += (_, _) => answer.TrySetResult(false);
        return answer.Task;
    }

    /// <summary>
    /// Covers the page while a worker thread reads packs, and keeps the dialogs open: what closes one afterwards would otherwise close the
    /// one below it.
    /// </summary>
    private static async Task Work(Action work)
    {
        Shell.Current.ShowLoading(Translation.GetText("loading-data-pack"));
        ModalController.Instance.WaitForReply(LongestWork);
        try
        {
            await Core.Background.Run(work);
        }
        finally
        {
            Shell.Current.HideLoading();
            ModalController.Instance.ReplyArrived();
        }
    }
}
