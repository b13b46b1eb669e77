/*
 * Lets the user plan boosts for a list of players and hand them out in one go. Open shows the
 * dialog, and Populate sorts the players and builds the heading, the rows and the foot. The
 * steppers and the buttons all change one shared BoostPlan, and each change ends in Refresh, which
 * brings the visible steppers, the tally and the foot into line with it. Only the button at the
 * foot applies the plan; its callback closes the dialog and tells the caller through given.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Controls.Templates;
using Avalonia.Layout;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>
/// Boosts for many players at once: the user sees what they would do, and pays for all of them together. Only the rows in view exist.
/// </summary>
public sealed class BoostSquadModal : Border
{
    /// <summary>
    /// The heading and the rows share these widths, so that the columns line up: name, fitness or
    /// injury, morale, chemistry, suspension, and the button for all boosts. For the same reason
    /// both use a spacing of 20 and keep 12 free on the left and 24 on the right.
    /// </summary>
    private const string Widths = "240,*,*,*,1.35*,96";

    private static readonly ModalRow Row = new("Modals/BoostSquadModal", "boost-squad");

    /// <summary>
    /// The choices live here and not in the rows. A row that is built only when it scrolls into
    /// view therefore still shows what was chosen for its player.
    /// </summary>
    private readonly BoostPlan plan = new();
    private readonly ItemsControl rows = new() { ItemsPanel = new FuncTemplate<Panel?>(() => new VirtualizingStackPanel()) };
    private readonly TextBlock tally = new TextBlock { Classes = { "bold" }, VerticalAlignment = VerticalAlignment.Center }.Id("Tally");
    /// <summary>
    /// Populate sets both, because their actions need its arguments, and it must do so before it
    /// calls Refresh, which uses them.
    /// </summary>
    private Button apply = null!,
        reset = null!;

    /// <param name="given">Called once the players have got the chosen boosts.</param>
    public static void Open(IReadOnlyList<PlayerData> players, Action given) =>
        ModalController.Instance.Show<BoostSquadModal>(Row).Populate(players, given);

    private void Populate(IReadOnlyList<PlayerData> players, Action given)
    {
        // True sorts above false in descending order, so the starting players come first, and each
        // group runs from the best rating down. The list is made once, so the order stays fixed
        // while the dialog is open.
        var order = players
            .OrderByDescending(player => TacticsController.InStartingLineUp(player.Id))
            .ThenByDescending(player => player.DisplayRating)
            .ToList();
        // The template is handed only the player, so his place, which decides the stripe, is
        // looked up in the list.
        rows.ItemTemplate = new FuncDataTemplate<PlayerData>((player, _) => Line(player, order.IndexOf(player)));
        rows.ItemsSource = order;
        // The label stays empty here, since Refresh writes it together with the number of chosen
        // boosts. Closing is left to the callback, so the dialog stays open for as long as
        // plan.Apply has not called it.
        apply = Pose.Button(
                "",
                () =>
                    plan.Apply(() =>
                    {
                        // The dialog is told to close before given runs, so the caller's code does
                        // not have to deal with it.
                        AudioController.Instance.PlayPlayerBoostSound();
                        ModalController.Instance.CloseModal();
                        given();
                    }),
                "primary"
            )
            .Id("ConfirmBtn");
        reset = Pose.Button(
                Translation.GetText("reset"),
                () =>
                {
                    plan.Clear();
                    Refresh();
                }
            )
            .Id("ResetButton");
        // A DockPanel serves its children in order: apply takes the right edge, reset comes to its
        // left, and the tally, as the last child, fills the rest.
        apply[DockPanel.DockProperty] = reset[DockPanel.DockProperty] = Dock.Right;
        var foot = new DockPanel
        {
            HorizontalSpacing = 12,
            Margin = new Thickness(0, 16, 0, 0),
            Children = { apply, reset, tally },
            [DockPanel.DockProperty] = Dock.Bottom,
        };
        // The scrolling rows come last and so get the space that the heading and the foot leave;
        // those two stay in view.
        this.Node<Panel>("BottomPanel")
            .Children.Add(
                new DockPanel
                {
                    Children =
                    {
                        Head(),
                        foot,
                        new ScrollViewer { VerticalScrollBarVisibility = ScrollBarVisibility.Auto, Content = rows },
                    },
                }
            );
        Refresh();
    }

    private static Grid Head()
    {
        var head = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(Widths),
            ColumnSpacing = 20,
            Margin = new Thickness(12, 0, 24, 8),
            [DockPanel.DockProperty] = Dock.Top,
        };
        // Injuries have no heading, because their stepper shares the first of these columns with
        // fitness. The headings start at column 1, as column 0 holds the names.
        BoostType[] kinds = [BoostType.Fitness, BoostType.Morale, BoostType.Chemistry, BoostType.Suspension];
        foreach (var (column, kind) in kinds.Index())
        {
            var name = Pose.Text(BoostLook.NameOf(kind), "caption");
            Grid.SetColumn(name, column + 1);
            head.Children.Add(name);
        }
        return head;
    }

    private Border Line(PlayerData player, int at)
    {
        var view = PlayerViews.Of(player);
        var name = new DockPanel
        {
            HorizontalSpacing = 10,
            Children =
            {
                new RatingHexagon(view.Rating, 28) { VerticalAlignment = VerticalAlignment.Center },
                new PositionChip { Position = player.Position, VerticalAlignment = VerticalAlignment.Center },
                new TextBlock
                {
                    Classes = { "bold", "name" },
                    Text = player.GetSurname(true),
                    VerticalAlignment = VerticalAlignment.Center,
                },
            },
        };
        foreach (var absence in PlayerTags.Absence(player, Shell.Mode))
        {
            var mark = new GameIcon
            {
                Icon = absence.Icon,
                Size = 16,
                Foreground = absence.Colour ?? Paint.Neg,
                VerticalAlignment = VerticalAlignment.Center,
                [DockPanel.DockProperty] = Dock.Right,
            };
            ToolTip.SetTip(mark, absence.Meaning);
            // Each mark goes to the front so that the surname stays the last child and fills the
            // rest. With two marks, the second one ends up furthest to the right.
            name.Children.Insert(0, mark);
        }
        var line = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(Widths),
            ColumnSpacing = 20,
            Height = 44,
            Children = { name },
        };
        // KindsFor decides which steppers a player gets, so a cell may stay empty. The last arm
        // puts both fitness and injury under the first heading.
        foreach (var kind in PlayerBoosts.KindsFor(player))
            line.Children.Add(
                new BoostStepper(plan, player, kind, Refresh)
                {
                    [Grid.ColumnProperty] = kind switch
                    {
                        BoostType.Morale => 2,
                        BoostType.Chemistry => 3,
                        BoostType.Suspension => 4,
                        _ => 1,
                    },
                }
            );
        var all = Pose.Button(
                Translation.GetText("boost-all"),
                () =>
                {
                    plan.AddAll(player);
                    Refresh();
                },
                "small"
            )
            .Id($"BoostAll{player.Id}");
        all.VerticalAlignment = VerticalAlignment.Center;
        all.HorizontalAlignment = HorizontalAlignment.Right;
        // Settled when the row is built: a player who needs nothing gets no button. Refresh does
        // not change it.
        all.IsVisible = PlayerBoosts.Kinds.Any(kind => PlayerBoosts.NeededBy(player, kind) > 0);
        Grid.SetColumn(all, 5);
        line.Children.Add(all);
        return new Border
        {
            Background = at % 2 == 0 ? Paint.Stripe : Paint.None,
            Padding = new Thickness(12, 0, 24, 0),
            Child = line,
        };
    }

    private void Refresh()
    {
        // All visible steppers ask the plan again, not only the one that was pressed. Rows out of
        // view need no call, since their steppers read the plan when they are built; on the first
        // call there may be no rows yet.
        foreach (var stepper in rows.GetVisualDescendants().OfType<BoostStepper>())
            stepper.Refresh();
        tally.Text = Translation.GetText("boosts-left", ("Number", plan.Available.ToString("N0", AppState.Culture)));
        apply.Content = Translation.GetText("give-boosts", ("Number", plan.Pending.ToString(AppState.Culture)));
        apply.IsEnabled = reset.IsEnabled = plan.Pending > 0;
    }
}
