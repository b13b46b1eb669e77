using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// The home page of the user's national team: its next match, its best players, the trust in the user, and the latest messages.
/// </summary>
[Screen(Constants.INTERNATIONAL_OVERVIEW_SCREEN)]
public sealed class InternationalOverviewScreen : GamePage
{
    private const int CardsInSight = 4;

    protected override Control Draw(bool compact)
    {
        if (Game.CurrentUserManagedAssociation is not { } country)
            return NoCountry();
        var team = country.Data!;
        double gap = FrameSizes.Of(compact).Gap;
        var left = new DockPanel { VerticalSpacing = gap };
        if (country.RequiresSquadSelection)
            left.Children.Add(SquadIsDue());
        left.Children.Add(
            new NextFixturePanel(Hub, -team.AssociationID, compact) { Height = compact ? 308 : 456, [DockPanel.DockProperty] = Dock.Top }
        );
        left.Children.Add(Best(team, compact));
        var right = new Grid
        {
            RowDefinitions = new RowDefinitions("Auto,Auto,*,Auto"),
            RowSpacing = gap,
            Children =
            {
                new CountryTrust(team, isAtHome: true, compact),
                new CountryAhead(team, compact) { [Grid.RowProperty] = 1 },
                new CountryLetters(Hub, compact) { [Grid.RowProperty] = 2 },
                Honours(team, compact),
            },
            [Grid.ColumnProperty] = 1,
        };
        Grid.SetRow(right.Children[3], 3);
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "*,372" : "*,536"),
            ColumnSpacing = gap,
            Children = { left, right },
        };
    }

    /// <summary>Shown in place of pages that need a national team, when the user has none.</summary>
    public static EmptyNote NoCountry() =>
        new EmptyNote { Title = Translation.GetText("int-no-team"), Advice = Translation.GetText("int-no-team-advice") }.With(
            Translation.GetText("int-management"),
            () => Hub.ChangeScreen(Constants.INTERNATIONAL_COMP_OVERVIEW)
        );

    private static Border SquadIsDue()
    {
        var name = Pose.Button(Translation.GetText("int-name-squad"), () => Hub.Look(InternationalSquadSelectionModal.Open))
            .Id("NameSquad");
        DockPanel.SetDock(name, Dock.Right);
        var words = Pose.Text(Translation.GetText("int-squad-is-due"), "bold", "wrap");
        words.VerticalAlignment = VerticalAlignment.Center;
        return new Border
        {
            Classes = { "panel" },
            Padding = new Thickness(16, 10),
            Child = new DockPanel { HorizontalSpacing = 16, Children = { name, words } },
            [DockPanel.DockProperty] = Dock.Top,
        };
    }

    private static Border Best(InternationalTeam team, bool compact)
    {
        var cards = new Grid { ColumnSpacing = 12, Margin = new Thickness(16, 0, 16, 16) };
        foreach (var (column, player) in team.Squad.TopPlayers(CardsInSight).Index())
        {
            var portrait = new PlayerPortrait
            {
                Width = double.NaN,
                Height = double.NaN,
                FaceSize = compact ? 168 : 262,
                VerticalAlignment = VerticalAlignment.Stretch,
            };
            var view = PlayerViews.OfCountry(player);
            portrait.Show(view with { Club = Looks.Own() });
            var button = new Button
            {
                Classes = { "bare" },
                HorizontalAlignment = HorizontalAlignment.Stretch,
                VerticalAlignment = VerticalAlignment.Stretch,
                Content = new Panel
                {
                    Children =
                    {
                        portrait,
                        Worth(view),
                        new Picture(view.Club?.Badge, 34)
                        {
                            HorizontalAlignment = HorizontalAlignment.Right,
                            VerticalAlignment = VerticalAlignment.Top,
                            Margin = new Thickness(10),
                        },
                    },
                },
                [Grid.ColumnProperty] = column,
            };
            Hub.LinkToPlayer(button, player.Id);
            ToolTip.SetTip(button, Written.List([view.FullName, view.ClubName]));
            cards.ColumnDefinitions.Add(new ColumnDefinition(1, GridUnitType.Star));
            cards.Children.Add(button);
        }
        var more = new Button
        {
            Classes = { "quiet", "small" },
            Content = Translation.GetText("squad"),
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("SquadBtn");
        Hub.Link(more, Constants.INTERNATIONAL_SQUAD_SCREEN);
        var title = Pose.Text(Translation.GetText("int-best-players"), "panelTitle");
        title.VerticalAlignment = VerticalAlignment.Center;
        return new Border
        {
            Classes = { "panel" },
            Child = new DockPanel
            {
                Children =
                {
                    new DockPanel
                    {
                        Margin = new Thickness(16, 8, 8, 8),
                        Children = { more, title },
                        [DockPanel.DockProperty] = Dock.Top,
                    },
                    cards,
                },
            },
        };
    }

    /// <summary>The player's position below his rating and his value beside it, where they don't cover his face.</summary>
    private static Panel Worth(PlayerView player)
    {
        var place = new PositionChip
        {
            Position = player.FavouredPosition,
            HorizontalAlignment = HorizontalAlignment.Left,
            VerticalAlignment = VerticalAlignment.Top,
            Margin = new Thickness(10, 54, 0, 0),
        };
        var value = new Border
        {
            Classes = { "chip" },
            Background = Paint.Ink,
            HorizontalAlignment = HorizontalAlignment.Left,
            VerticalAlignment = VerticalAlignment.Top,
            Margin = new Thickness(54, 17, 0, 0),
            Child = Pose.Text(MonetaryHelpers.GetValueText(player.Value, true), "small", "bold"),
        };
        return new Panel { Children = { place, value } };
    }

    /// <summary>What the country has won, in the world and on its continent.</summary>
    private static Border Honours(InternationalTeam team, bool compact)
    {
        var cups = new Grid { ColumnDefinitions = new ColumnDefinitions("*,*"), Margin = new Thickness(16, compact ? 8 : 14) };
        int[] tournaments = [(int)Competition.GetCompetitionForInternationalTeam(team.ContinentID), (int)CompetitionID.FifaWorldCup];
        foreach (var (column, id) in tournaments.Index())
        {
            if (!Game.GetInstance().g_competitions.TryGetValue(id, out var tournament))
                continue;
            int won = tournament.Honours.Values.Count(winner => winner == team.AssociationID);
            var words = Pose.Column(
                0,
                Pose.Text($"{won}×", compact ? "sub" : "heading"),
                Pose.Text(tournament.PackName, "small", "t2", "wrap")
            );
            words.VerticalAlignment = VerticalAlignment.Center;
            var cup = new Button
            {
                Classes = { "bare" },
                HorizontalAlignment = HorizontalAlignment.Stretch,
                Content = new DockPanel
                {
                    HorizontalSpacing = 12,
                    Children =
                    {
                        new Picture(TrophyImageController.GetInternationalTrophyImage(id), compact ? 36 : 56)
                        {
                            Opacity = won > 0 ? 1 : .4,
                        },
                        words,
                    },
                },
                [Grid.ColumnProperty] = column,
            };
            Hub.Link(cup, Constants.INTERNATIONALCUP_HISTORY_SCREEN, id);
            cups.Children.Add(cup);
        }
        return new Border { Classes = { "panel" }, Child = cups };
    }
}
