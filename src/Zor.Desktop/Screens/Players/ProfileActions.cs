using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What the user can do with a player: the most likely things as buttons, the rest in a menu.</summary>
public sealed class ProfileActions : StackPanel
{
    /// <summary>The most likely actions come first.</summary>
    // csharpier-ignore
    private static readonly (PlayerActions Action, TextKey Key, string Icon)[] All =
    [
        (PlayerActions.RespondToBid, "respond-to-bid", "EmailAlertOutline"),
        (PlayerActions.MakeContractOffer, "offer-contract", "FileSign"),
        (PlayerActions.MakeTransferBid, "make-transfer-bid", "Gavel"),
        (PlayerActions.RecallFromLoan, "recall-from-loan", "Undo"),
        (PlayerActions.TerminateLoan, "terminate-loan", "Undo"),
        (PlayerActions.WithdrawBid, "withdraw-bid", "Undo"),
        (PlayerActions.MakeLoanBid, "make-loan-bid", "SwapHorizontal"),
        (PlayerActions.OfferNewContract, "offer-new-contract", "FileSign"),
        (PlayerActions.WithdrawContract, "withdraw-contract-offer", "Undo"),
        (PlayerActions.AddToTransferList, "add-to-transfer-list", "ArrowTopRight"),
        (PlayerActions.RemoveFromTransferList, "remove-from-transfer-list", "ArrowBottomLeft"),
        (PlayerActions.AddToShortlist, "add-to-shortlist", "StarOutline"),
        (PlayerActions.RemoveFromShortlist, "remove-from-shortlist", "StarOffOutline"),
        (PlayerActions.AddToLoanList, "add-to-loan-list", "SwapHorizontal"),
        (PlayerActions.RemoveFromLoanList, "remove-from-loan-list", "SwapHorizontal"),
        (PlayerActions.MoveToReserve, "move-to-reserve", "AccountArrowDownOutline"),
        (PlayerActions.MoveToFirst, "move-to-first", "AccountArrowUpOutline"),
        (PlayerActions.InternationalCallUp, "int-add-player", "FlagOutline"),
        (PlayerActions.ReleasePlayer, "msg-player-release-title", "AccountRemoveOutline"),
    ];

    private readonly Popup menu = new()
    {
        Placement = PlacementMode.BottomEdgeAlignedRight,
        IsLightDismissEnabled = true,
        VerticalOffset = 4,
    };

    public ProfileActions(PlayerData player, bool compact)
    {
        Node.SetId(this, "PlayerActions");
        Orientation = Orientation.Horizontal;
        Spacing = 8;
        VerticalAlignment = VerticalAlignment.Center;
        var possible = PlayerActionRules.Of(player);
        var shown = All.Where(entry => possible.Contains(entry.Action)).ToList();
        int open = Math.Min(shown.Count, compact ? 2 : 3);
        foreach (var (action, key, icon) in shown.Take(open))
            Children.Add(
                Entry(
                    key,
                    icon,
                    action.ToString(),
                    () => PlayerProfileHelpers.Do(action, player),
                    action is PlayerActions.RespondToBid or PlayerActions.MakeContractOffer ? "primary" : ""
                )
            );
        Children.Add(Compare(player));
        var rest = new StackPanel { Spacing = 2, MinWidth = 240 };
        foreach (var (action, key, icon) in shown.Skip(open))
            rest.Children.Add(Row(key, icon, action.ToString(), () => PlayerProfileHelpers.Do(action, player)));
        if (rest.Children.Count == 0)
            return;
        var button = new Button
        {
            Classes = { "icon" },
            Content = new GameIcon { Icon = "DotsHorizontal", Size = 20 },
        }.Id("Actions");
        AutomationProperties.SetName(button, Translation.GetText("actions"));
        ToolTip.SetTip(button, Translation.GetText("actions"));
        menu.PlacementTarget = button;
        menu.Child = new Border { Classes = { "menu" }, Child = rest };
        menu.Opened += (_, _) => rest.Children[0].Focus(button.IsRinged() ? NavigationMethod.Tab : NavigationMethod.Unspecified);
        rest.KeyDown += (_, e) => OnMenuKey(rest, button, e);
        button.OnPress(() => menu.IsOpen = !menu.IsOpen);
        Children.AddRange([button, menu]);
    }

    private static Button Compare(PlayerData player)
    {
        var button = new Button
        {
            Classes = { "icon" },
            Content = new GameIcon { Icon = "ScaleBalance", Size = 20 },
        }.Id(nameof(PlayerActions.ComparePlayer));
        AutomationProperties.SetName(button, Translation.GetText("compare"));
        ToolTip.SetTip(button, Translation.GetText("compare"));
        UI.GetInstance().Link(button, Constants.PLAYER_COMPARE_SCREEN, player.Id, hides: true);
        return button;
    }

    /// <summary>Escape closes the menu and not the page.</summary>
    private void OnMenuKey(StackPanel rows, Button opener, KeyEventArgs e)
    {
        int step = e.Key switch
        {
            Key.Down => 1,
            Key.Up => -1,
            _ => 0,
        };
        if (step != 0)
        {
            int at = rows.Children.ToList().FindIndex(row => row.IsFocused) + step;
            rows.Children[(at + rows.Children.Count) % rows.Children.Count].Focus(NavigationMethod.Directional);
        }
        else if (e.Key == Key.Escape)
        {
            menu.IsOpen = false;
            opener.Focus(NavigationMethod.Tab);
        }
        else
        {
            return;
        }
        e.Handled = true;
    }

    private static Button Entry(TextKey key, string icon, string id, Action press, string look)
    {
        var button = new Button { Content = Line(key, icon), Padding = new Thickness(14, 0) }.Id(id);
        if (look != "")
            button.Classes.Add(look);
        button.OnPress(press);
        return button;
    }

    private Button Row(TextKey key, string icon, string id, Action press)
    {
        var button = new Button
        {
            Classes = { "quiet" },
            Content = Line(key, icon),
            Padding = new Thickness(12, 0),
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Left,
        }.Id(id);
        button.OnPress(() =>
        {
            menu.IsOpen = false;
            press();
        });
        return button;
    }

    private static DockPanel Line(TextKey key, string icon) => Pose.Marked(icon, Translation.GetText(key));
}
