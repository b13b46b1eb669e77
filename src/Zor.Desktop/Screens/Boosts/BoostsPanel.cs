/*
 * Builds the whole panel in its constructor: a heading, a row for each kind of boost, and a foot
 * with the number of boosts left and two buttons. Nothing in the class updates it afterwards, so
 * the counts, the boosts left and the marked kind are those of the moment it was built, and its
 * owner needs a new panel to show a change. Pressing a row only reports the kind through chosen;
 * spending the boost on a player is left to the owner. The squad button passes given on to
 * BoostSquadModal.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// The panel beside the pitch with the kinds of boosts. After choosing one, the user presses a player to spend a boost on him.
/// </summary>
public sealed class BoostsPanel : DockPanel
{
    /// <param name="chosen">Called when the user has pressed another kind.</param>
    /// <param name="given">Called when players have got boosts from the dialog for the whole squad.</param>
    public BoostsPanel(BoostType current, Action<BoostType> chosen, Action given)
    {
        var head = Pose.Column(
            4,
            Pose.Text(Translation.GetText("boosts"), "panelTitle"),
            Pose.Text(Translation.GetText("boosts-advice"), "small", "t2", "wrap")
        );
        head.Margin = new Thickness(20, 14, 20, 10);
        SetDock(head, Dock.Top);
        // The squad is read at the press and not when the panel is built, so the dialog gets the
        // players of that moment.
        var squad = Pose.Button(Translation.GetText("boost-squad"), () => BoostSquadModal.Open(PlayerBoosts.Squad, given)).Id("BoostSquad");
        var more = Pose.Button(Translation.GetText("get-boosts"), () => ShopModalController.Open(ShopModalController.ScreenTypes.Boosts))
            .Id("GetBoosts");
        SetDock(more, Dock.Right);
        squad.HorizontalAlignment = HorizontalAlignment.Stretch;
        squad.HorizontalContentAlignment = HorizontalAlignment.Center;
        var foot = Pose.Column(
            12,
            new DockPanel
            {
                Children =
                {
                    more,
                    new TextBlock
                    {
                        Classes = { "bold" },
                        Text = BoostLook.Owned,
                        VerticalAlignment = VerticalAlignment.Center,
                    }.Id("BoostsOwned"),
                },
            },
            squad
        );
        foot.Margin = new Thickness(20, 12, 20, 16);
        SetDock(foot, Dock.Bottom);
        var rows = new StackPanel { Spacing = 8, Margin = new Thickness(16, 4) };
        // Each turn of the loop has its own kind, so each row reports the right one when it is
        // pressed later.
        foreach (var kind in PlayerBoosts.Kinds)
            rows.Children.Add(Row(kind, kind == current, () => chosen(kind)));
        // The heading and the foot are docked first, and the scroller, as the last child, gets
        // what is left. In a low window the rows scroll while the foot stays in view.
        Children.AddRange([head, foot, new ScrollViewer { VerticalScrollBarVisibility = ScrollBarVisibility.Auto, Content = rows }]);
    }

    private static Button Row(BoostType kind, bool isCurrent, Action press)
    {
        // Counts players and not boosts: if three players need 0, 1 and 3 boosts, this is 2. At 0
        // the icon and the number turn grey, but the row can still be pressed.
        int men = PlayerBoosts.Squad.Count(player => PlayerBoosts.NeededBy(player, kind) > 0);
        // A height of NaN means automatic in Avalonia, so the row grows when the text about the
        // effect wraps.
        var row = new Button
        {
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Stretch,
            Height = double.NaN,
            Padding = new Thickness(14, 10),
            Content = new DockPanel
            {
                HorizontalSpacing = 14,
                Children =
                {
                    new GameIcon
                    {
                        Icon = BoostLook.IconOf(kind),
                        Size = 24,
                        Foreground = men > 0 ? Paint.Gold : Paint.T3,
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                    new TextBlock
                    {
                        Classes = { "heading" },
                        Text = men.ToString(AppState.Culture),
                        Foreground = men > 0 ? Paint.Chalk : Paint.T3,
                        VerticalAlignment = VerticalAlignment.Center,
                        [DockProperty] = Dock.Right,
                    },
                    Pose.Column(
                        2,
                        Pose.Text(BoostLook.NameOf(kind), "bold", "name"),
                        Pose.Text(BoostLook.EffectOf(kind), "small", "t2", "wrap")
                    ),
                },
            },
        }.Id($"Boost{kind}");
        // Only the chosen kind gets a border here; the other rows keep what their style gives
        // them.
        if (isCurrent)
            (row.BorderBrush, row.BorderThickness) = (Paint.Gold, new Thickness(2));
        // The content is a panel and not a text, so the button is given a name for screen readers.
        Avalonia.Automation.AutomationProperties.SetName(row, BoostLook.NameOf(kind));
        row.OnPress(press);
        return row;
    }
}
