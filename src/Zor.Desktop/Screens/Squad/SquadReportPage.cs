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
        var verdicts = report.GetVerdicts();
        var absent = report
            .InjuredPlayers.Concat(report.SuspendedPlayers)
            .Distinct()
            .Select(player => (player, report.AbsenceOf(player)!.Value.Text));
        var improved = report.ImprovedPlayers.Select(player => (player, $"{player.DisplayRating - 1:0} → {player.DisplayRating:0}"));
        // Only talents who may become good enough for the club, rather than every young player who improves.
        int needed = Game.CurrentUserClubData!.GetTopFifteenTeamDisplayRating(Team.Starters);
        var page = new Grid { ColumnSpacing = gap, ColumnDefinitions = new ColumnDefinitions("8*,5*,7*") };
        Add(.25, Overview(report, compact), new WorriesPanel(report.ConcernedPlayers, compact));
        Add(
            0,
            Points(verdicts.Where(verdict => verdict.Line == null).Select(verdict => (verdict.IsPositive, verdict.Text)), compact),
            new PlayerNotesPanel("injuries-and-suspensions", absent, "everybody-can-play", compact, hasSentences: true),
            new PlayerNotesPanel(
                "player-development",
                improved,
                "nobody-improved",
                compact,
                opens: player => new PlayerAbilities(player.Id)
            ),
            new PlayerNotesPanel(
                "contracts-running-out",
                report
                    .ContractPlayers.OrderBy(player => player.Contract.ExpiryDate)
                    .Select(player => (player, TimeDateHelpers.FormatShortDateForVersion(player.Contract.ExpiryDate))),
                "no-contract-runs-out",
                compact,
                opens: player => new PlayerTerms(player.Id)
            )
        );
        Add(
            double.PositiveInfinity,
            new LineStrengthPanel(
                report.Squad,
                line => verdicts.Where(verdict => verdict.Line == line).Select(verdict => (verdict.IsPositive, verdict.Text))
            ),
            new PlayerNotesPanel(
                "young-and-rising",
                report
                    .YoungPlayerPotential.Select(player => (Player: player, Potential: Scouting.ReachOf(player)))
                    .Where(young => young.Potential.Higher > needed)
                    .OrderByDescending(young => young.Player.DisplayRating)
                    .Select(young => (young.Player, Reach(young.Potential))),
                "no-young-players",
                compact,
                opens: player => new PlayerAbilities(player.Id)
            )
        );
        return page;

        void Add(double growth, params Control[] panels)
        {
            var column = new FairColumn
            {
                Gap = gap,
                Growth = growth,
                [Grid.ColumnProperty] = page.Children.Count,
            };
            column.Children.AddRange(panels);
            page.Children.Add(column);
        }
    }

    private static string Reach((float Lower, float Higher) potential) => $"{potential.Lower:0}–{potential.Higher:0}";

    /// <summary>The three best players as pictures, and beside them the figures of the first team.</summary>
    private static Panel Overview(SquadReportData report, bool compact)
    {
        var best = new UniformGrid
        {
            Rows = 1,
            ColumnSpacing = compact ? 8 : 14,
            Margin = new Thickness(16, 0),
        };
        foreach (var player in report.TopPlayers)
        {
            var portrait = new PlayerPortrait
            {
                Width = double.NaN,
                Height = double.NaN,
                FaceSize = compact ? 168 : 288,
            };
            portrait.Show(PlayerViews.Of(player));
            var button = new Button
            {
                Classes = { "bare" },
                HorizontalAlignment = HorizontalAlignment.Stretch,
                VerticalAlignment = VerticalAlignment.Stretch,
                HorizontalContentAlignment = HorizontalAlignment.Stretch,
                VerticalContentAlignment = VerticalAlignment.Stretch,
                Height = double.NaN,
                Content = portrait,
            };
            Avalonia.Automation.AutomationProperties.SetName(button, player.FullName);
            Hub.LinkToPlayer(button, player.Id);
            best.Children.Add(button);
        }
        List<Fact> facts =
        [
            new(Translation.GetText("squad-size"), report.FirstTeamPlayerCount.ToString(AppState.Culture)),
            new(Translation.GetText("average-age"), report.AverageAge.ToString(AppState.Culture)),
            new(Translation.GetText("average-rating"), report.AverageRating.ToString(AppState.Culture)),
            new(Translation.GetText("total-value"), MonetaryHelpers.GetValueText(report.TotalValue, true)),
        ];
        if (!compact)
            facts.Insert(3, new(Translation.GetText("average-value"), MonetaryHelpers.GetValueText(report.AverageValue, true)));
        var figures = new FigureStrip(facts)
        {
            Margin = new Thickness(16, compact ? 8 : 14, 16, compact ? 8 : 14),
            [DockPanel.DockProperty] = Dock.Bottom,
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
            Children = { stars, new Picture(new BadgeRecipe(Looks.Club(club.ID)), compact ? 28 : 32) },
        };
        // The badge is beside the heading, where it takes no room from the figures.
        return new Panel { Children = { Pose.Listed("first-team", new DockPanel { Children = { figures, best } }, compact), badge } };
    }

    /// <summary>What is good and bad about the squad as a whole.</summary>
    private static Border Points(IEnumerable<(bool, string)> points, bool compact) =>
        Pose.Listed("squad-as-a-whole", new PointList(points, compact) { Margin = new Thickness(16, 0, 16, 12) }, compact);
}
