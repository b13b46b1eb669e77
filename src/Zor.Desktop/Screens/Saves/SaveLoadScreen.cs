using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The slots with the saved careers. The user opens one, or chooses one for a new career.</summary>
public class SaveLoadScreen : Border
{
    /// <summary>Reserved for a career with a club that the user has founded.</summary>
    private const int CreateClubSlot = 0;

    /// <summary>Reserved for a career with an existing club.</summary>
    private const int RegModeSlot = 1;

    private static readonly ModalRow Row = new("Modals/SaveLoadCareerModal", "save-load-game");
    private static readonly ModalRow NewRow = Row with { TitleKey = "choose-save-slot" };

    private Action<int>? startNew;
    private int? lockedSlot;

    /// <summary>Lets the user open one of his careers.</summary>
    public static void ShowLoad() => ModalController.Instance.Show<SaveLoadScreen>(Row).DrawSaveSlots();

    /// <summary>Shows any careers, which need not exist as files.</summary>
    public static void Show(IEnumerable<SavePlace> places) => ModalController.Instance.Show<SaveLoadScreen>(Row).Draw(places);

    /// <summary>Asks for the slot of a new career.</summary>
    /// <param name="isOwnClub">Whether the user has founded the club.</param>
    public static void ShowNew(Action<int> chosen, bool isOwnClub)
    {
        var modal = ModalController.Instance.Show<SaveLoadScreen>(NewRow);
        (modal.startNew, modal.lockedSlot) = (chosen, isOwnClub ? RegModeSlot : CreateClubSlot);
        modal.DrawSaveSlots();
    }

    public void DrawSaveSlots()
    {
        var saves = Save.GetSaveGameSlotMetadata();
        var slots = startNew == null ? saves.Keys : Enumerable.Range(0, Save.NumSlots).Where(slot => slot != lockedSlot);
        Draw(slots.Select(slot => SavePlace.Of(slot, saves.GetValueOrDefault(slot))));
    }

    private void Draw(IEnumerable<SavePlace> places)
    {
        var list = this.Node<StackPanel>("SaveSlots");
        list.Children.Clear();
        bool isChosen = startNew == null;
        foreach (var place in places)
        {
            var row = Slot(place);
            list.Children.Add(row);
            if (isChosen || place.Look != null)
                continue;
            // Whoever does not mind starts in the first free slot.
            isChosen = true;
            var start = row.Node<Button>("BtnSave");
            start.Classes.Add("primary");
            start.Loaded += (_, _) => start.Focus();
        }
        if (list.Children.Count == 0)
            list.Children.Add(new EmptyNote { Title = Translation.GetText("no-saves"), Height = 200 });
    }

    /// <summary>Explains to the user why a career cannot be opened.</summary>
    public static string Tell(SaveFault fault) =>
        fault switch
        {
            SaveFault.TooNew => Translation.GetText("save-too-new"),
            SaveFault.OutOfReach => Translation.GetText("save-out-of-reach"),
            _ => Translation.GetText("save-damaged"),
        };

    /// <summary>Says why a career could not be opened, and offers its latest intact copy.</summary>
    public static void ShowFailure(int slot)
    {
        var known = Save.FaultOf(slot) ?? (Save.WasOutOfReach ? SaveFault.OutOfReach : null);
        string reason = known is { } fault ? Tell(fault) : Translation.GetText("load-game-failed-text");
        var (text, press) = SavePlace.CopyFor(slot, known ?? SaveFault.Damaged) is { } copy
            ? (TellCopy(copy), () => GoBack(slot))
            : (Translation.GetText("report-a-bug"), (Action)BugReportModal.Show);
        ModalController.Instance.ShowConfirmModal(Translation.GetText("load-game-failed"), reason, press, text);
    }

    private Border Slot(SavePlace place)
    {
        var (slot, save, look, fault, _) = place;
        var words = new StackPanel { VerticalAlignment = VerticalAlignment.Center };
        string name =
            look == null
                ? Translation.GetText("empty-slot")
                : $"{look.Name} - {Translation.GetText("slot-number", ("Number", $"{slot + 1}"))}";
        words.Children.Add(new TextBlock { Classes = { "sub", "name" }, Text = name });
        if (save != null)
            words.Children.Add(
                new TextBlock
                {
                    Classes = { "small", fault == null ? "t2" : "warn", "wrap" },
                    Text = fault is { } known ? Tell(known) : Dates(save),
                }
            );
        var buttons = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 8,
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        };
        if (look != null)
        {
            TextKey key = fault == null ? "delete-save" : "put-save-aside";
            var delete = new Button
            {
                Classes = { "icon", "quiet" },
                Content = new GameIcon { Icon = fault == null ? "TrashCanOutline" : "ArchiveArrowDownOutline" },
            }.Id("BtnDelete");
            AutomationProperties.SetName(delete, Translation.GetText(key));
            ToolTip.SetTip(delete, Translation.GetText(key));
            delete.OnPress(() =>
                Ask(
                    key,
                    look,
                    save,
                    fault,
                    () =>
                    {
                        Save.DeleteSaveGame(slot);
                        DrawSaveSlots();
                        // The first page may offer the career that has just been deleted, so it is drawn again.
                        (Stage.Current?.Page.Shown as LandingPage)?.DrawStartScreen();
                    }
                )
            );
            buttons.Children.Add(delete);
        }
        if (startNew != null)
            AddButton(
                "BtnSave",
                Translation.GetText(look == null ? "start-here" : "overwrite-save"),
                look == null ? Start : () => Ask("overwrite-save", look, save, fault, Start)
            );
        else if (fault == null)
            AddButton("BtnLoad", Translation.GetText("load"), () => SavedCareer.Open(slot));
        else if (place.Copy is { } copy)
            AddButton("BtnBack", TellCopy(copy), () => GoBack(slot));
        var badge = new Picture(look == null ? new PlaceholderRecipe(PlaceholderKind.Club) : new BadgeRecipe(look), 40)
        {
            VerticalAlignment = VerticalAlignment.Center,
        };
        return new Border
        {
            Classes = { "raise" },
            Padding = new Thickness(16, 10),
            MinHeight = 64,
            Child = new DockPanel { HorizontalSpacing = 14, Children = { buttons, badge, words } },
        }.Id(slot.ToString(System.Globalization.CultureInfo.InvariantCulture));

        void AddButton(string id, string text, Action press)
        {
            var button = new Button { Content = text }.Id(id);
            button.OnPress(press);
            buttons.Children.Add(button);
        }

        void Start()
        {
            ModalController.Instance.CloseAllModals();
            startNew!(slot);
        }
    }

    private static string TellCopy(SaveMetadata copy) =>
        Translation.GetText("back-to-copy", ("Date", TimeDateHelpers.FullDate(copy.GameDate)));

    private static void GoBack(int slot)
    {
        if (Save.GoBackToGoodCopy(slot))
            SavedCareer.Open(slot);
        else
            ToastController.Instance.ShowToast(Translation.GetText("msg-save-failed"), ToastKind.Bad);
    }

    /// <param name="save">Dates that distinguish this career from another one with the same club.</param>
    private static void Ask(TextKey key, ClubLook club, SaveMetadata? save, SaveFault? fault, Action confirmed) =>
        ModalController.Instance.ShowConfirmModal(
            Translation.GetText(key),
            Translation.GetText(fault == null ? "save-is-lost" : "save-is-kept", ("Club", club.Name))
                + (save == null ? "" : $"\n{Dates(save)}"),
            () =>
            {
                ModalController.Instance.CloseModal();
                confirmed();
            },
            Translation.GetText(key),
            isDanger: fault == null
        );

    /// <summary>The dates of a career. The date within the game is left out when the file does not contain it.</summary>
    private static string Dates(SaveMetadata save) =>
        save.GameDate == default
            ? Translation.GetText("slot-saved", ("SaveDate", Moment(save.SaveDate)))
            : Translation.GetText(
                "slot-dates",
                ("GameDate", Date(save.GameDate)),
                ("SaveDate", Moment(save.SaveDate)),
                ("Version", save.BuildVersion)
            );

    private static string Date(DateTime date) => TimeDateHelpers.FormatShortDateForVersion(date);

    private static string Moment(DateTime date) => $"{Date(date)} {TimeDateHelpers.FormatTimeOnly(date)}";
}
