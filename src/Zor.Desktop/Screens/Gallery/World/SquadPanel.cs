/*
 * Shows a club or a national team as a coloured head with badge and names, a strip of figures, and
 * a table of the squad. The two public Show methods gather what differs between the kinds of team
 * and pass it to the private one, which replaces the content of the same three controls, so one
 * panel can show different teams in turn. Some columns look their player up by id in the running
 * game, so a career has to be open before a team is shown.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>A team in its colours, and its players.</summary>
public sealed class SquadPanel : Border
{
    /// <summary>
    /// Has to stand above the columns, because static fields are initialised in the order of the
    /// text and the array reads this one. The array also compares each column with it, to leave
    /// this one as it is and mark the others as fixed.
    /// </summary>
    private static readonly Column<PlayerView> name = PlayerColumns.Name with { Width = 150 };

    /// <summary>
    /// In a narrow window, columns that repeat the player's own page are hidden first. In a wide one, the names get the extra width.
    /// </summary>
    private static readonly Column<PlayerView>[] columns =
    [
        .. new[]
        {
            PlayerColumns.Number.Ranked(1),
            PlayerColumns.Face.Ranked(1),
            name,
            PlayerColumns.Age.Ranked(1),
            PlayerColumns.Position,
            Columns.Text<PlayerView>(
                "Foot",
                "foot",
                64,
                player => Helpers.GetPreferredFootString(Game.playerData(player.Id).Foot),
                1,
                look: "t2"
            ),
            PlayerColumns.Rating,
            Columns.Number<PlayerView>("Potential", "potential", 56, player => Game.playerData(player.Id).DisplayPotential, 1),
            PlayerColumns.Value.Ranked(2),
            PlayerColumns.Wage.Ranked(3),
            Columns.Text<PlayerView>(
                "ContractEnd",
                "contract",
                66,
                ContractEnd,
                4,
                player => Game.playerData(player.Id).Contract.ExpiryDate,
                "t2"
            ),
            PlayerColumns.Status.Ranked(4),
            PlayerColumns.Morale with
            {
                Width = 42,
                Priority = 2,
            },
            PlayerColumns.Condition with
            {
                Width = 66,
                Priority = 2,
                Make = () => new ConditionBar { Width = 66 },
            },
        }.Select(column => column == name ? column : column with { IsFixed = true }),
    ];

    private readonly Border head = new() { Height = 72, Padding = new Thickness(16, 0) };
    /// <summary>
    /// With one row and no number of columns given, the grid makes equal cells for its visible
    /// children, so the hidden kits of a wide window leave no gap.
    /// </summary>
    private readonly UniformGrid strip = new() { Rows = 1, Margin = new Thickness(8, 12, 8, 6) };
    private readonly PlayerTable players = new(columns) { IsDense = true };

    public SquadPanel()
    {
        Classes.Add("panel");
        // Arrows only walk through the squad; a press or Enter opens a player.
        players.Opened += player => PlayerOutlookSheet.Open(player.Id);
        players.Tapped += (_, e) =>
        {
            // The source of a tap is whatever lies under the pointer, such as a text or picture
            // inside a cell, so the row is found by walking up from it. A tap outside the rows
            // finds no list item and opens nothing.
            if ((e.Source as Visual)?.FindAncestorOfType<ListBoxItem>(includeSelf: true)?.DataContext is PlayerView player)
                PlayerOutlookSheet.Open(player.Id);
        };
        DockPanel.SetDock(head, Dock.Top);
        DockPanel.SetDock(strip, Dock.Top);
        Child = new DockPanel { Children = { head, strip, players } };
    }

    public void Show(Club club)
    {
        var badge = new Picture(Looks.Club(club.ID).Badge, 48);
        Show(
            ClubTheme.Of(Looks.Club(club.ID)),
            badge,
            club.Name,
            $"{Ground(club.StadiumDataID)}, founded {club.YearFounded}, managed by {ClubLine.ManagerOf(club, ManagerList.GetName)}",
            club.squad,
            Facts(club)
        );
    }

    public void Show(InternationalTeam team)
    {
        // A country without known main colours gets chalk and ink instead.
        var (first, second) = FlagBook.MainColours(team.Code) ?? (Shade.Chalk, Shade.Ink);
        var badge = new Picture(Looks.Nation((short)team.AssociationID).Badge, 48);
        // No facts are passed, so the params array is empty and the strip is hidden. This call
        // also fills the table, which is why the numbers can only be replaced after it.
        Show(ClubTheme.Of(first, second), badge, InternationalTeam.GetName(team.AssociationID), Ground(team.StadiumID), team.Squad);
        // The players' numbers at their clubs mean nothing in a national team.
        players.Items = [.. players.Items.Cast<PlayerView>().Select(player => player with { SquadNo = 0 })];
    }

    private static string Ground(int id) =>
        $"{StadiumData.GetName(id)}, {StadiumData.GetSizeOrig(id).ToString("N0", AppState.Culture)} seats";

    private static string ContractEnd(PlayerView player)
    {
        // Text of this form does not sort by time, as "Apr 2028" comes before "Jun 2027" in the
        // alphabet; the column is therefore given the expiry date itself as well.
        var end = Game.playerData(player.Id).Contract.ExpiryDate;
        return TimeDateHelpers.WriteShort(end, "MMM yyyy");
    }

    private static Control[] Facts(Club club) =>
        [
            Figure("Fans", club.FanbaseToday.ToString("N0", AppState.Culture)),
            Figure("Transfer tier", club.transferTier.ToString(AppState.Culture)),
            new StarRow
            {
                Stars = Helpers.calculateClubStarRatingNumber(club.GetTopFifteenTeamDisplayRating(15)),
                Height = 20,
                HorizontalAlignment = HorizontalAlignment.Center,
            }.Named("Team"),
            Figure("Squad value", MonetaryHelpers.GetValueText(club.SquadValue, true)),
            Figure("Wages a week", MonetaryHelpers.GetValueText(club.Wages, true)),
            Kits(club),
        ];

    /// <summary>Shows the kits in narrow windows, where the league's list has no room for them.</summary>
    private static StackPanel Kits(Club club)
    {
        var pair = Pose.Row(8, Kit(KitKind.Home), Kit(KitKind.Away));
        pair.HorizontalAlignment = HorizontalAlignment.Center;
        var kits = pair.Named("Kits");
        // A binding rather than a single check, so the kits appear and disappear when the window
        // changes its width, without the club being shown again.
        kits.Bind(IsVisibleProperty, kits.GetObservable(Stage.CompactProperty));
        return kits;

        Picture Kit(KitKind kind) =>
            new()
            {
                Width = 20,
                Height = 20,
                Recipe = new KitRecipe(Looks.Club(club.ID), kind),
            };
    }

    private static StackPanel Figure(string name, string value)
    {
        var words = Pose.Text(value, "sub");
        words.HorizontalAlignment = HorizontalAlignment.Center;
        return words.Named(name);
    }

    /// <summary>
    /// The parameter called name hides the static column of the same name here. The badge and the
    /// facts must be new controls, because a control can have only one parent; the public methods
    /// create them on each call.
    /// </summary>
    private void Show(ClubTheme colours, Picture badge, string name, string ground, PlayerSquad squad, params Control[] facts)
    {
        var title = Pose.Text(name, "heading", "name");
        var second = Pose.Text(ground, "small", "name");
        // Both lines take the colour that the theme pairs with its fill, since the fill becomes
        // the background of the head below.
        title.Foreground = second.Foreground = Pose.Brush(colours.On);
        var words = Pose.Column(2, title, second);
        words.VerticalAlignment = VerticalAlignment.Center;
        words.Margin = new Thickness(14, 0, 0, 0);
        DockPanel.SetDock(badge, Dock.Left);
        head.Background = Pose.Brush(colours.Fill);
        head.Child = new DockPanel { Children = { badge, words } };
        // A hidden strip takes no space, its margin included, so the table moves up to the head.
        strip.IsVisible = facts.Length > 0;
        // The strip outlives each team, so without this the figures of the previous club would
        // stay beside the new ones.
        strip.Children.Clear();
        strip.Children.AddRange(facts);
        // Players are grouped by basic position and the higher rating comes first within a group:
        // of two players in the same group rated 79 and 84, the 84 is listed first. ToArray fixes
        // this order, so later changes to the squad show only after another call.
        players.Items = squad
            .playerData.OrderBy(player => Helpers.GetPlayerBasicPosition(player.Position))
            .ThenByDescending(player => player.CacheRating)
            .Select(PlayerViews.Of)
            .ToArray();
    }
}
