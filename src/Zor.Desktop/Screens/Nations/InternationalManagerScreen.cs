using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// The user as a national manager: what his country expects and thinks of him, his results, and other national teams that want him.
/// </summary>
[Screen(Constants.INTERNATIONAL_MANAGER_SCREEN)]
public sealed class InternationalManagerScreen : GamePage
{
    private static readonly (TextKey Name, Func<bool, Control> Draw)[] Views =
    [
        ("board", Board),
        ("stats", Seasons),
        ("trophies", compact => new TrophyCabinet(WonTrophy.Of(Profile.WonTrophies, (country, _) => Looks.Club(-country)), compact)),
        ("records", compact => new RecordsView(Profile, compact)),
    ];

    private int view;

    private static ManagedInternationalTeamProfile Profile => Game.GetInstance().ManagedInternationalTeamProfile;

    protected override Control Draw(bool compact)
    {
        if (!Game.GetInstance().ManagesInternationalTeam)
            return InternationalOverviewScreen.NoCountry();
        var content = new Decorator();
        var views = Pose.Views(content, Views.Select(each => Translation.GetText(each.Name)), view, at => Views[view = at].Draw(compact))
            .Id("NavBar");
        views.Classes.Add("segments");
        views.HorizontalAlignment = HorizontalAlignment.Left;
        var offers = Pose.Button(Translation.GetText("joboffers"), () => Hub.ChangeScreen(Constants.INTERNATIONAL_COMP_OVERVIEW), "quiet")
            .Id("JobOffersBtn");
        DockPanel.SetDock(offers, Dock.Right);
        var look = Pose.Button(Translation.GetText("manager-change-look"), "quiet").Id("EditManagerBtn");
        Hub.Link(look, Constants.MANAGER_CREATION_SCREEN);
        DockPanel.SetDock(look, Dock.Right);
        var face = RoundFace.OfUser(compact ? 32 : 40);
        DockPanel.SetDock(face, Dock.Right);
        var head = new DockPanel { [DockPanel.DockProperty] = Dock.Top, Children = { offers, look, face, views } };
        return new DockPanel { VerticalSpacing = FrameSizes.Of(compact).Gap, Children = { head, content } };
    }

    private static DockPanel Board(bool compact)
    {
        var team = Game.GetInstance().CurrentManagedInternationalTeam!;
        double gap = FrameSizes.Of(compact).Gap;
        var change = Pose.Button(Translation.GetText("int-change-team"), () => Hub.WhenFree(InternationalTeamSelectModal.Open))
            .Id("ChangeTeamButton");
        var resign = Pose.Button(Translation.GetText("int-resign-title"), () => Hub.WhenFree(() => NationalJobs.Resign(team)), "danger")
            .Id("ResignButton");
        var ways = Pose.Row(8, change, resign);
        ways.HorizontalAlignment = HorizontalAlignment.Right;
        DockPanel.SetDock(ways, Dock.Bottom);
        var body = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("3*,2*"),
            RowDefinitions = new RowDefinitions("*,*"),
            ColumnSpacing = gap,
            RowSpacing = gap,
            Children =
            {
                new NextMatches(team) { [Grid.ColumnProperty] = 1, [Grid.RowSpanProperty] = 2 },
            },
        };
        var results = Judged(team);
        if (Aim(team, compact) is { } aim)
        {
            body.Children.Add(aim);
            Grid.SetRow(results, 1);
        }
        else
        {
            Grid.SetRowSpan(results, 2);
        }
        body.Children.Add(results);
        return new DockPanel { VerticalSpacing = gap, Children = { Hope(team, compact), ways, body } };
    }

    /// <summary>The rounds of the tournament as steps, with the one that the country expects.</summary>
    private static Border? Aim(InternationalTeam team, bool compact)
    {
        if (AimSteps.Of(team) is not { } steps)
            return null;
        var tournament = team.CurrentOrNextCompetition()!;
        var name = Pose.Column(
            2,
            Pose.Text(tournament.PackName, compact ? "bold" : "sub", "name"),
            Pose.Text(NationTexts.HostAndStart(tournament), "caption")
        );
        name[DockPanel.DockProperty] = Dock.Top;
        return new Border
        {
            Classes = { "panel" },
            Padding = new Thickness(compact ? 14 : 20, compact ? 10 : 16),
            Child = new DockPanel { VerticalSpacing = 8, Children = { name, new Stairs(steps, Looks.Nation(team.AssociationID).Badge) } },
        };
    }

    /// <summary>What the country wants of the user, in its colours.</summary>
    private static ClubGround Hope(InternationalTeam team, bool compact) =>
        new(
            Looks.Nation(team.AssociationID).Badge,
            new CountryTrust(team, isAtHome: false, compact),
            compact,
            scene: null,
            Pose.Text(
                team.TournamentAhead is not { } tournament ? ""
                    : team.PlaysForThirdPlace ? tournament.PackName
                    : Translation.GetText("board-expects"),
                compact ? "bold" : "sub"
            ),
            Pose.Text(NationTexts.ExpectationOf(team), compact ? "title" : "xl", "wrap"),
            Pose.Text(ManagerList.GetName(ManagerController.UserManagerID), compact ? "bold" : "sub")
        )
        {
            [DockPanel.DockProperty] = Dock.Top,
        };

    /// <summary>The last matches, the newest first. The board judges the user by them.</summary>
    private static Border Judged(InternationalTeam team)
    {
        var played = Game.GetInstance()
            .g_season.Schedule.GetFixturesForInternationalTeam(team.AssociationID, includePastFixtures: true)
            .FindAll(match => match.IsPlayed);
        played.Reverse();
        var title = Pose.Text(Translation.GetText("results"), "panelTitle");
        title.Margin = new Thickness(16, 14, 16, 8);
        DockPanel.SetDock(title, Dock.Top);
        return new Border
        {
            Classes = { "panel" },
            Child = new DockPanel
            {
                Children =
                {
                    title,
                    played.Count == 0
                        ? new SnugBlock { Child = new EmptyNote { Title = Translation.GetText("no-matches-yet") } }
                        : new MatchList(played.ConvertAll(MatchLine.Of)),
                },
            },
        };
    }

    private static Grid Seasons(bool compact)
    {
        var seasons = CareerSeason.Of(Profile);
        var totals = new CareerTotals(
            seasons.Sum(season => season.Results.GamesPlayed),
            seasons.Sum(season => season.Results.Wins),
            seasons.Sum(season => season.Results.Draws),
            seasons.Sum(season => season.Results.Loses),
            seasons.Sum(season => season.Trophies)
        );
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "332,*" : "480,*"),
            ColumnSpacing = FrameSizes.Of(compact).Gap,
            Children =
            {
                new ResultsPanel(Translation.GetText("int-all-countries"), totals, compact),
                new Border
                {
                    Classes = { "panel" },
                    Child = CareerSeason.Table(seasons, compact),
                    [Grid.ColumnProperty] = 1,
                },
            },
        };
    }
}
