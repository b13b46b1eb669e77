using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Up to five attributes that a player must have, each between two values.</summary>
public class AttributeSearchModal : Border
{
    private const int Most = 5,
        Middle = 50,
        Step = 5,
        Highest = 100;

    private static readonly ModalRow Row = new("Modals/AttributeSearchModal", "player-attribues");

    private readonly StackPanel chosen = new() { Spacing = 14 };
    private readonly TextBlock count = new() { Classes = { "t2" }, Margin = new Thickness(0, 0, 0, 12) };
    private readonly List<(int Attribute, Button Button)> buttons = [];
    private List<AttributeSearch> wishes = [];

    /// <param name="wishes">The chosen attributes, which change with every press.</param>
    public static void Open(List<AttributeSearch> wishes, Action closed)
    {
        var modal = ModalController.Instance.Show<AttributeSearchModal>(Row);
        modal.wishes = wishes;
        modal.DetachedFromVisualTree += (_, _) => closed();
        modal.LayOut();
    }

    private void LayOut()
    {
        var groups = new Grid { ColumnDefinitions = new ColumnDefinitions("*,*,*"), ColumnSpacing = 16 };
        (TextKey Key, byte[] Ids)[] all =
        [
            ("attr-type-technical", AttributesFunctions.GetTechnicalAttributesDisplayOrder(false)),
            ("attr-type-physical", AttributesFunctions.GetPhysicalAttributesDisplayOrder(false)),
            ("mental", AttributesFunctions.GetMentalAttributesDisplayOrder(false)),
        ];
        foreach (var (column, (key, ids)) in all.Index())
        {
            var list = new StackPanel
            {
                Spacing = 3,
                Children =
                {
                    new TextBlock
                    {
                        Classes = { "panelTitle" },
                        Text = Translation.GetText(key),
                        Margin = new Thickness(0, 0, 0, 2),
                    },
                },
                [Grid.ColumnProperty] = column,
            };
            foreach (byte id in ids)
            {
                var button = new Button
                {
                    Classes = { "small" },
                    Content = AttributesFunctions.GetAttributeName(id, false),
                    HorizontalAlignment = HorizontalAlignment.Stretch,
                }.Id("Attribute" + id);
                button.OnPress(() => Toggle(id));
                buttons.Add((id, button));
                list.Children.Add(button);
            }
            groups.Children.Add(list);
        }
        var done = new Button { Classes = { "primary" }, Content = Translation.GetText("confirm") }.Id("ConfirmBtn");
        done.OnPress(ModalController.Instance.CloseModal);
        var clear = new Button { Classes = { "quiet" }, Content = Translation.GetText("clear") }.Id("ClearBtn");
        clear.OnPress(() =>
        {
            wishes.Clear();
            Draw();
        });
        var foot = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 8,
            HorizontalAlignment = HorizontalAlignment.Right,
            Children = { clear, done },
            [DockPanel.DockProperty] = Dock.Bottom,
        };
        DockPanel.SetDock(count, Dock.Top);
        this.Node<Panel>("BottomPanel")
            .Children.Add(
                new Grid
                {
                    ColumnDefinitions = new ColumnDefinitions("*,380"),
                    ColumnSpacing = 28,
                    Children =
                    {
                        new ScrollViewer { Content = groups },
                        new DockPanel { Children = { count, foot, chosen }, [Grid.ColumnProperty] = 1 },
                    },
                }
            );
        Draw();
    }

    private void Toggle(int id)
    {
        if (wishes.RemoveAll(wish => wish.attributeID == id) == 0)
        {
            if (wishes.Count >= Most)
            {
                Helpers.ShowToast(Translation.GetText("selected-max-number", ("Number", Most.ToString(AppState.Culture))), ToastKind.Bad);
                return;
            }
            wishes.Add(
                new AttributeSearch
                {
                    attributeID = id,
                    minimumValue = Middle,
                    maximumValue = Middle,
                }
            );
        }
        Draw();
    }

    private void Draw()
    {
        count.Text = Translation.GetText(
            "attributes-of",
            ("Number", wishes.Count.ToString(AppState.Culture)),
            ("Most", Most.ToString(AppState.Culture))
        );
        foreach (var (id, button) in buttons)
            button.Classes.Set("chosen", wishes.Exists(wish => wish.attributeID == id));
        chosen.Children.Clear();
        foreach (var wish in wishes)
        {
            var editor = new RangeEditor(AttributesFunctions.GetAttributeName((byte)wish.attributeID, false), 0, Highest, Step);
            editor.Set(wish.minimumValue, wish.maximumValue);
            editor.Changed += (low, high) => (wish.minimumValue, wish.maximumValue) = ((int)low, (int)high);
            chosen.Children.Add(editor);
        }
    }
}
