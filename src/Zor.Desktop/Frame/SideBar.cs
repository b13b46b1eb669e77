using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Input;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// The rail at the side of the window: a row for every main page that exists, with the one in front lit. Narrow windows only show the
/// icons.
/// </summary>
public sealed class SideBar : Border
{
    private readonly UI hub;
    private readonly bool compact;
    private readonly Decorator search = new();
    private readonly StackPanel rows = new();
    private readonly List<(SideBarRow Row, Button Button, Border Mark, CountBlob Waiting)> buttons = [];
    private (SideBarRow[][] Rows, bool LeadsClub)? drawn;
    private CountBlob presents = new();

    public SideBar(UI hub, bool compact)
    {
        (this.hub, this.compact) = (hub, compact);
        Node.SetId(this, "SideBar");
        Classes.Add("chrome");
        Padding = compact ? new Thickness(0, 8) : new Thickness(0, 12);
        // A press here leads to another page, so the tutorial of this page closes.
        AddHandler(PointerPressedEvent, (_, _) => TutorialHolderPanel.Leave(), Avalonia.Interactivity.RoutingStrategies.Tunnel);
        // The arrows lead from row to row, and Tab on to the page.
        KeyboardNavigation.SetTabNavigation(rows, KeyboardNavigationMode.Once);
        Child = new ScrollViewer
        {
            VerticalScrollBarVisibility = Avalonia.Controls.Primitives.ScrollBarVisibility.Hidden,
            Content = new StackPanel { Children = { search, rows } },
        };
    }

    /// <summary>The first row.</summary>
    public Button Home => buttons[0].Button;

    /// <summary>Lights the row of the page in front.</summary>
    public void Refresh()
    {
        var now = (SideBarRow.Now, Game.CurrentUserClub != null);
        if (drawn != now)
        {
            drawn = now;
            Fill(SideBarRow.Now);
        }
        presents.Count = Earnings.Waiting;
        string? badge = RemoteConfig.Now.NotificationBadgeConfig.TextAt("ShopSideBar");
        // There is no room for words beside an icon.
        presents.Word = badge != null && compact ? "!" : badge;
        foreach (var (row, button, mark, waiting) in buttons)
        {
            bool isLit = row.IsLitOn(hub.g_currentscreen);
            if (isLit)
                KeyboardNavigation.SetTabOnceActiveElement(rows, button);
            button.Classes.Set("lit", isLit);
            mark.IsVisible = isLit;
            waiting.Count = Waiting(row);
        }
    }

    /// <summary>How many things wait for the user on the pages of a row.</summary>
    private int Waiting(SideBarRow row) =>
        row.IsLitOn(Constants.INBOX_SCREEN) && hub.Registry.Has(Constants.INBOX_SCREEN) ? World.Messages.UnreadMessageCount
        : Game.CurrentUserClub == null ? 0
        : row.Target switch
        {
            Constants.TRAINING_SCREEN => World.Training.GetNumTraingingBlobs(),
            Constants.SCOUT_SCREEN => World.Scouting.GetNumScoutingBlobs(),
            _ => 0,
        };

    private void Fill(SideBarRow[][] blocks)
    {
        rows.Children.Clear();
        buttons.Clear();
        if (!compact && hub.Registry.Has(Constants.TRANSFER_PLAYER_SEARCH_SCREEN))
            search.Child = Search();
        foreach (var block in blocks)
        {
            var there = block.Where(row => row.PageIn(hub.Registry) is { } page && !hub.Registry.IsShut(page)).ToList();
            if (there.Count == 0)
                continue;
            if (buttons.Count > 0)
                rows.Children.Add(Line());
            foreach (var row in there)
                rows.Children.Add(Row(row));
        }
        rows.Children.Add(Line());
        var shop = Plain(
            "ShoppingOutline",
            Translation.GetText("shop"),
            "shop",
            () => hub.WhenFree(() => ShopModalController.Open(ShopModalController.ScreenTypes.Front))
        );
        shop.Children.Add(presents = Blob());
        rows.Children.Add(shop);
        if (!compact && EditClub.IsPossible)
            rows.Children.Add(Plain("ShieldEditOutline", Translation.GetText("option-edit-club"), "EditClub", () => EditClub.Open(hub)));
        rows.Children.Add(Plain("CogOutline", Translation.GetText("settings"), "Settings", () => SettingsModal.Show()));
        if (compact)
            rows.Children.Add(Plain("ChevronDoubleRight", Translation.GetText("show-menu"), "SideMenuButton", hub.Frame.ToggleSideBar));
    }

    private Panel Row(SideBarRow row)
    {
        int page = row.PageIn(hub.Registry)!.Value;
        var holder = Plain(row.Icon, Translation.GetText(row.Name), row.Name.Name, () => hub.ChangeScreen(page, row.Competition));
        var mark = new Border
        {
            Background = Paint.ClubLine,
            Width = 4,
            CornerRadius = new CornerRadius(0, 2, 2, 0),
            HorizontalAlignment = HorizontalAlignment.Left,
            Margin = new Thickness(0, 8),
        };
        holder.Children.Add(mark);
        var waiting = Blob();
        holder.Children.Add(waiting);
        buttons.Add((row, (Button)holder.Children[0], mark, waiting));
        return holder;
    }

    /// <summary>A number beside a row, or at the corner of its icon.</summary>
    private CountBlob Blob()
    {
        var blob = new CountBlob
        {
            IsHitTestVisible = false,
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = compact ? VerticalAlignment.Top : VerticalAlignment.Center,
            Margin = new Thickness(0, 0, compact ? 1 : 20, 0),
        };
        if (compact)
            blob.Padding = new Thickness(3, 0);
        return blob;
    }

    private Panel Plain(string icon, string name, string id, Action press)
    {
        var content = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 12,
            Children =
            {
                new GameIcon
                {
                    Icon = icon,
                    Size = 20,
                    VerticalAlignment = VerticalAlignment.Center,
                },
            },
        };
        var button = new Button
        {
            Classes = { "quiet", "rail" },
            Height = compact ? 32 : 44,
            Margin = new Thickness(8, 0),
            Padding = new Thickness(compact ? 0 : 11, 0),
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = compact ? HorizontalAlignment.Center : HorizontalAlignment.Left,
            Content = content,
        }.Id(id);
        AutomationProperties.SetName(button, name);
        if (compact)
        {
            ToolTip.SetTip(button, name);
            ToolTip.SetPlacement(button, PlacementMode.Right);
        }
        else
            content.Children.Add(
                new TextBlock
                {
                    Text = name,
                    Classes = { "name" },
                    VerticalAlignment = VerticalAlignment.Center,
                }.Id("Title")
            );
        button.OnPress(press);
        return new Panel { Children = { button } };
    }

    private TextBox Search()
    {
        var field = new TextBox { PlaceholderText = Translation.GetText("search-club-player"), Margin = new Thickness(8, 0, 8, 8) }.Id(
            "searchtext"
        );
        field.AddHandler(
            TextInputEvent,
            (_, e) => e.Handled = e.Text?.Any(letter => letter.CheckForEmoji() == '\0') == true,
            Avalonia.Interactivity.RoutingStrategies.Tunnel
        );
        field.KeyDown += (_, e) =>
        {
            // Escape takes back what was typed. Only where there is nothing left does it leave the page.
            if (e.Key == Key.Escape && field.Text is { Length: > 0 })
            {
                e.Handled = true;
                field.Text = "";
            }
            if (e.Key != Key.Enter)
                return;
            e.Handled = true;
            hub.ChangeScreen(Constants.TRANSFER_PLAYER_SEARCH_SCREEN, field.Text is { Length: > 0 } words ? words : null);
            field.Text = "";
        };
        return field;
    }

    private Rectangle Line() =>
        new()
        {
            Height = 1,
            Fill = Paint.Raise,
            Margin = compact ? new Thickness(16, 3) : new Thickness(20, 8),
        };
}
