using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The coach's report: the squad in figures, what is good and bad about it, and who needs attention.</summary>
[Screen(Constants.SQUAD_REPORTS_SCREEN, IsOfOwnClub = true)]
public sealed class SquadReportPage : GamePage
{
    protected override Control Draw(bool compact)
    {
        double gap = FrameSizes.Of(compact).Gap;
        short club = Game.GetCurrentUserClubID();
        var report = new SquadReportData(Game.CurrentUserClubData!.squad.playerData, club);
        var points = report.GetPositiveNegativePoints();
        var page = new Grid
        {
            ColumnSpacing = gap,
            RowSpacing = gap,
            ColumnDefinitions = new ColumnDefinitions("*,*,*,*"),
            RowDefinitions = new RowDefinitions(compact ? "244,*" : "340,*"),
        };

        void Put(Control panel, int column, int row, int columns = 1)
        {
            Grid.SetColumn(panel, column);
            Grid.SetRow(panel, row);
            Grid.SetColumnSpan(panel, columns);
            page.Children.Add(panel);
        }

        Put(Overview(report, compact), 0, 0, 2);
        Put(Points("strengths", points.Where(point => point.IsPositive), compact), 2, 0);
        Put(Points("weaknesses", points.Where(point => !point.IsPositive), compact), 3, 0);
        var absent = report
            .InjuredPlayers.Concat(report.SuspendedPlayers)
            .Distinct()
            .Select(player => (player, report.AbsenceOf(player)!.Value.Text));
        var improved = report.ImprovedPlayers.Select(player => (player, $"{player.DisplayRating - 1:0} → {player.DisplayRating:0}"));
        // Talents who may come to play for the club, not boys who merely grow.
        int needed = Game.CurrentUserClubData!.GetTopFifteenTeamDisplayRating(Team.Starters);
        Put(
            new Grid
            {
                RowSpacing = gap,
                RowDefinitions = new RowDefinitions("*,*"),
                Children =
                {
                    new PlayerNotesPanel("injuries-and-suspensions", absent, "everybody-can-play", compact, hasSentences: true),
                    new PlayerNotesPanel("player-development", improved, "nobody-improved", compact) { [Grid.RowProperty] = 1 },
                },
            },
            0,
            1
        );
        Put(
            new PlayerNotesPanel(
                "player-worries",
                report.ConcernedPlayers.Select(player => (player, Worries(player))),
                "nobody-worries",
                compact,
                hasSentences: true
            ),
            1,
            1
        );
        Put(
            new PlayerNotesPanel(
                "contracts-running-out",
                report
                    .ContractPlayers.OrderBy(player => player.Contract.ExpiryDate)
                    .Select(player => (player, TimeDateHelpers.FormatShortDateForVersion(player.Contract.ExpiryDate))),
                "no-contract-runs-out",
                compact,
                opens: player => new PlayerTerms(player.Id)
            ),
            2,
            1
        );
        Put(
            new PlayerNotesPanel(
                "young-and-rising",
                report
                    .YoungPlayerPotential.Select(player => (Player: player, Potential: PlayerViews.PotentialOf(player)))
                    .Where(young => young.Potential.Higher > needed)
                    .OrderByDescending(young => young.Player.DisplayRating)
                    .Select(young => (young.Player, Reach(young.Potential))),
                "no-young-players",
                compact
            ),
            3,
            1
        );
        return page;
    }

    private static string Worries(PlayerData player) =>
        string.Join(' ', PlayerConcernsManager.GetReasons(player).Where(reason => !reason.IsGood).Select(reason => reason.Text));

    private static string Reach((float Lower, float Higher) potential) => $"{potential.Lower:0}–{potential.Higher:0}";

    /// <summary>The three best as a picture, the first team in figures beside them.</summary>
    private static Panel Overview(SquadReportData report, bool compact)
    {
        var best = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = compact ? 8 : 14,
            VerticalAlignment = VerticalAlignment.Center,
            Margin = new Thickness(16, 0),
            [DockPanel.DockProperty] = Dock.Left,
        };
        foreach (var player in report.TopPlayers)
        {
            var portrait = new PlayerPortrait();
            portrait.Show(PlayerViews.Of(player));
            var button = new Button
            {
                Classes = { "bare" },
                Height = double.NaN,
                Content = new Viewbox { Width = compact ? 112 : 190, Child = portrait },
            };
            Avalonia.Automation.AutomationProperties.SetName(button, player.FullName);
            Hub.LinkToPlayer(button, player.Id);
            best.Children.Add(button);
        }
        var figures = new TitleValueList
        {
            RowHeight = compact ? 36 : 52,
            Margin = new Thickness(0, 0, 16, 0),
            VerticalAlignment = VerticalAlignment.Center,
            Facts =
            [
                new(Translation.GetText("squad-size"), report.FirstTeamPlayerCount.ToString(AppState.Culture)),
                new(Translation.GetText("average-age"), report.AverageAge.ToString(AppState.Culture)),
                new(Translation.GetText("average-rating"), report.AverageRating.ToString(AppState.Culture)),
                new(Translation.GetText("average-value"), MonetaryHelpers.GetValueText(report.AverageValue, true)),
                new(Translation.GetText("total-value"), MonetaryHelpers.GetValueText(report.TotalValue, true)),
            ],
        };
        var club = Game.CurrentUserClubData!;
        var stars = new StarRow { Size = compact ? 16 : 20, VerticalAlignment = VerticalAlignment.Center };
        Helpers.calculateStarRating(stars, club);
        var badge = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 12,
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Top,
            Margin = new Thickness(0, compact ? 6 : 8, 16, 0),
            Children = { stars, new Picture(new BadgeRecipe(Looks.Club(club.ID)), compact ? 28 : 40) },
        };
        // Beside the heading, where it takes no room from the figures.
        return new Panel { Children = { Pose.Listed("first-team", new DockPanel { Children = { best, figures } }, compact), badge } };
    }

    private static Border Points(TextKey title, IEnumerable<(bool, string)> points, bool compact) =>
        Pose.Listed(
            title,
            new ScrollViewer
            {
                VerticalScrollBarVisibility = ScrollBarVisibility.Auto,
                Content = new PointList(points, compact) { Margin = new Thickness(16, 0, 16, 12) },
            },
            compact
        );
}
