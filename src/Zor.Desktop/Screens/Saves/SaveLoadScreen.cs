using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The slots in which careers are kept: one to go on with, or one for a new career.</summary>
public class SaveLoadScreen : Border
{
    /// <summary>Kept free for a career with a club of the user's own making.</summary>
    private const int CreateClubSlot = 0;

    /// <summary>Kept free for any other career.</summary>
    private const int RegModeSlot = 1;

    private static readonly ModalRow Row = new("Modals/SaveLoadCareerModal", Translation.Key("save-load-game"));
    private static readonly ModalRow NewRow = Row with { TitleKey = Translation.Key("choose-save-slot") };

    private Action<int>? startNew;
    private int? lockedSlot;

    /// <summary>Offers the careers that there are.</summary>
    public static void ShowLoad() => ModalController.Instance.Show<SaveLoadScreen>(Row).DrawSaveSlots();

    /// <summary>Asks where a new career is to be kept. For the first one all places are the same.</summary>
    /// <param name="isOwnClub">Whether the user has founded the club.</param>
    public static void ShowNew(Action<int> chosen, bool isOwnClub)
    {
        if (Save.GetSaveGameSlotMetadata().Count == 0)
        {
            chosen(isOwnClub ? CreateClubSlot : RegModeSlot);
            return;
        }
        var modal = ModalController.Instance.Show<SaveLoadScreen>(NewRow);
        (modal.startNew, modal.lockedSlot) = (chosen, isOwnClub ? RegModeSlot : CreateClubSlot);
        modal.DrawSaveSlots();
    }

    public void DrawSaveSlots()
    {
        var list = this.Node<StackPanel>("SaveSlots");
        list.Children.Clear();
        var saves = Save.GetSaveGameSlotMetadata();
        for (int slot = 0; slot < Save.NumSlots; slot++)
        {
            if (slot != lockedSlot && (startNew != null || saves.ContainsKey(slot)))
                list.Children.Add(Slot(slot, saves.GetValueOrDefault(slot)));
        }
        if (list.Children.Count == 0)
            list.Children.Add(new EmptyNote { Title = Translation.GetText("no-saves"), Height = 200 });
    }

    private Border Slot(int slot, SaveMetadata? save)
    {
        var words = new StackPanel { VerticalAlignment = VerticalAlignment.Center };
        words.Children.Add(new TextBlock { Classes = { "sub", "name" }, Text = save?.Name ?? Translation.GetText("empty-slot") });
        if (save != null)
            words.Children.Add(
                new TextBlock
                {
                    Classes = { "small", "t2", "name" },
                    Text = Translation.GetText("slot-dates", ("GameDate", Date(save.GameDate)), ("SaveDate", Date(save.SaveDate))),
                }
            );
        var buttons = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 8,
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        };
        var go = new Button
        {
            Content = Translation.GetText(
                startNew == null ? "load"
                : save == null ? "start-here"
                : "overwrite-save"
            ),
        }.Id(startNew == null ? "BtnLoad" : "BtnSave");
        go.OnPress(() => Choose(slot, save));
        if (save != null)
        {
            var delete = new Button
            {
                Classes = { "icon", "quiet" },
                Content = new GameIcon { Icon = "TrashCanOutline" },
            }.Id("BtnDelete");
            AutomationProperties.SetName(delete, Translation.GetText("delete-save"));
            ToolTip.SetTip(delete, Translation.GetText("delete-save"));
            delete.OnPress(() =>
                Ask(
                    "delete-save",
                    save,
                    () =>
                    {
                        Save.DeleteSaveGame(slot);
                        DrawSaveSlots();
                    }
                )
            );
            buttons.Children.Add(delete);
        }
        buttons.Children.Add(go);
        var badge = new Picture(save == null ? new PlaceholderRecipe(PlaceholderKind.Club) : new BadgeRecipe(SlotLooks.Of(slot, save)), 40)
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
    }

    private void Choose(int slot, SaveMetadata? save)
    {
        if (startNew == null)
            SavedCareer.Open(slot);
        else if (save == null)
            Start();
        else
            Ask("overwrite-save", save, Start);

        void Start()
        {
            ModalController.Instance.CloseAllModals();
            startNew!(slot);
        }
    }

    [TextFamily("", "delete-save", "overwrite-save")]
    private static void Ask(string key, SaveMetadata save, Action confirmed) =>
        ModalController.Instance.ShowConfirmModal(
            Translation.GetText(key),
            Translation.GetText("save-is-lost", ("Club", save.Name)),
            () =>
            {
                ModalController.Instance.CloseModal();
                confirmed();
            },
            Translation.GetText(key)
        );

    private static string Date(DateTime date) => TimeDateHelpers.FormatShortDateForVersion(date);
}
