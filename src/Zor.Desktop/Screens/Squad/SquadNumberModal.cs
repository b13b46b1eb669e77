using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The squad numbers as shirts. The user chooses a player and then his shirt.</summary>
public class SquadNumberModal : Border
{
    private const int Shirts = 20,
        Across = 5;

    private static readonly ModalRow Row = new("Modals/SquadNumberModal", "squad-number-title");

    private readonly PlayerTable waiting = new([PlayerColumns.Position, PlayerColumns.Name, PlayerColumns.Rating])
    {
        IsDense = true,
        CanLetGo = true,
    };
    private readonly UniformGrid shirts = new()
    {
        Columns = Across,
        ColumnSpacing = 8,
        RowSpacing = 8,
    };
    private readonly Tabs pages = new() { Classes = { "segments" } };
    private readonly Button autoPick,
        clear,
        submit,
        undo;
    private SquadNumberSheet? sheet;
    private Action saved = () => { };

    public SquadNumberModal()
    {
        for (int first = 1; first <= SquadNumberSheet.Highest; first += Shirts)
            pages.Items.Add(new Tab { Content = $"{first}–{Math.Min(first + Shirts - 1, SquadNumberSheet.Highest)}" });
        pages.SelectedIndex = 0;
        pages.SelectionChanged += (_, _) => DrawShirts();
        waiting.NoData.Title = Translation.GetText("everybody-has-a-number");
        autoPick = Make("auto-pick", "AutoPick", () => Change(sheet!.AutoPick));
        clear = Make("clear", "Clear", () => Change(sheet!.Clear));
        undo = Make("undo-changes", "Undo", () => Change(sheet!.UndoChanges));
        submit = Make(
            "submit",
            "Submit",
            () =>
            {
                sheet!.Submit();
                ModalController.Instance.CloseModal();
                saved();
            }
        );
        submit.Classes.Add("primary");
    }

    /// <param name="lineup">Those who need a number before they can play.</param>
    /// <param name="saved">Called when the numbers have been changed.</param>
    public static void Open(int playerID = 0, List<int>? lineup = null, Action? saved = null)
    {
        // Several quick presses of Continue ask for this dialog more than once.
        if (lineup != null && ModalController.Instance.Top is SquadNumberModal)
            return;
        var modal = ModalController.Instance.Show<SquadNumberModal>(Row);
        modal.saved = saved ?? modal.saved;
        modal.sheet = new SquadNumberSheet(Game.CurrentUserClubData!, lineup);
        modal.LayOut();
        if (lineup != null)
            Helpers.ShowToast(Translation.GetText("unassigned-players-toast"));
        modal.Draw();
        modal.waiting.Selected = modal.waiting.Items.Cast<PlayerView>().FirstOrDefault(player => player.Id == playerID);
    }

    private void LayOut()
    {
        var buttons = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 8,
            HorizontalAlignment = HorizontalAlignment.Right,
            Children = { undo, clear, autoPick, submit },
            [DockPanel.DockProperty] = Dock.Bottom,
        };
        var players = new DockPanel
        {
            Width = 360,
            [DockPanel.DockProperty] = Dock.Left,
            Children =
            {
                new TextBlock
                {
                    Classes = { "sub" },
                    Text = Translation.GetText("unassigned-players"),
                    Margin = new Thickness(0, 0, 0, 8),
                    [DockPanel.DockProperty] = Dock.Top,
                },
                new Border { Classes = { "panel" }, Child = waiting },
            },
        };
        DockPanel.SetDock(pages, Dock.Top);
        this.Node<Panel>("BottomPanel")
            .Children.Add(
                new DockPanel
                {
                    VerticalSpacing = 16,
                    Children =
                    {
                        buttons,
                        new DockPanel
                        {
                            HorizontalSpacing = 20,
                            Children =
                            {
                                players,
                                new DockPanel { VerticalSpacing = 12, Children = { pages, shirts } },
                            },
                        },
                    },
                }
            );
    }

    private static Button Make(TextKey key, string id, Action press)
    {
        var button = new Button { Content = Translation.GetText(key) }.Id(id);
        button.OnPress(press);
        return button;
    }

    private void Change(Action change)
    {
        bool isByKey = TopLevel.GetTopLevel(this)?.FocusManager?.GetFocusedElement().IsRinged() == true;
        change();
        Draw();
        // The button that was pressed has been replaced or turned off. If nothing had the focus now, the next Enter would save the numbers.
        if (isByKey)
            waiting.FocusFirst();
    }

    private void Draw()
    {
        waiting.Items = [.. sheet!.playersToSet.Select(id => PlayerViews.Of(Game.playerData(id)))];
        autoPick.IsEnabled = sheet.playersToSet.Count > 0;
        clear.IsEnabled = sheet.unavailableNumbers.Count > 0;
        undo.IsEnabled = submit.IsEnabled = sheet.IsChanged;
        DrawShirts();
    }

    private void DrawShirts()
    {
        shirts.Children.Clear();
        int first = pages.SelectedIndex * Shirts + 1;
        for (int number = first; number < first + Shirts; number++)
            shirts.Children.Add(number <= SquadNumberSheet.Highest ? Shirt((byte)number) : new Panel());
    }

    /// <summary>
    /// The shirt with a number. A press gives it to the chosen player; when no player is chosen, it takes the number from its owner.
    /// </summary>
    private Button Shirt(byte number)
    {
        bool isWorn = sheet!.unavailableNumbers.TryGetValue(number, out int holder);
        var squad = Game.CurrentUserClubData!.squad.playerData;
        // A free shirt has the colours of the outfield players.
        var model = PlayerViews.Of(isWorn ? Game.playerData(holder) : squad.Find(player => !player.IsGoalKeeper) ?? squad[0]) with
        {
            SquadNo = number,
        };
        var shirt = new PlayerShirt
        {
            Size = 58,
            OpacityMask = Paint.Faint(isWorn ? 1 : .35),
            HorizontalAlignment = HorizontalAlignment.Center,
        };
        shirt.DisplayShirt(model);
        string name = isWorn ? Game.playerData(holder).GetSurname(true) : "";
        var button = new Button
        {
            Height = double.NaN,
            Padding = new Thickness(4, 6),
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            Background = Paint.Raise,
            // A double click must not take the number away again.
            Tag = holder,
            Content = new StackPanel
            {
                Spacing = 2,
                Children =
                {
                    shirt,
                    new TextBlock
                    {
                        Classes = { "small", "name" },
                        Text = name,
                        TextAlignment = Avalonia.Media.TextAlignment.Center,
                    },
                },
            },
        }.Id(number.ToString(AppState.Culture));
        Avalonia.Automation.AutomationProperties.SetName(button, $"{number} {name}".Trim());
        button.OnPress(() =>
            Change(() =>
            {
                if (waiting.Selected is { } chosen)
                    sheet.SetPlayerNumber(number, chosen.Id);
                else
                    sheet.RemoveNumber(number);
            })
        );
        return button;
    }
}
