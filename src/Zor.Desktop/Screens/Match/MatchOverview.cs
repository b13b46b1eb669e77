using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A match on one page: its best player, its course, its figures, and what it means for the table.</summary>
public sealed class MatchOverview : Grid
{
    private readonly Fixture fixture;
    private readonly ClubPaint hosts,
        guests;
    private readonly bool compact;

    public MatchOverview(Fixture fixture, ClubPaint hosts, ClubPaint guests, bool compact)
    {
        (this.fixture, this.hosts, this.guests, this.compact) = (fixture, hosts, guests, compact);
        double gap = FrameSizes.Of(compact).Gap;
        ColumnDefinitions = new ColumnDefinitions(compact ? "344,*,300" : "452,*,500");
        RowDefinitions = new RowDefinitions(compact ? "208,*" : "320,*");
        (ColumnSpacing, RowSpacing) = (gap, gap);
        var events = MatchEvent.Of(fixture);
        Add(BestPlayer(), 0, 0);
        Add(Below(), 0, 1);
        Add(
            Panel(
                "match-events",
                new MatchTimeline(fixture, events.FindAll(entry => entry.Kind != MatchEventType.Sub || !compact), hosts, guests, compact)
            ),
            1,
            0
        );
        Add(Panel("match-story", Story(events)), 1, 1);
        var figures = Figures();
        Add(figures, 2, 0);
        SetRowSpan(figures, 2);
    }

    /// <summary>
    /// The team whose best players stand at the right. Beside a league table there is room for only one team: the user's, or the winners.
    /// </summary>
    private FixtureClub SideAtRight =>
        fixture.competitiontype != (int)CompetitionType.League
            ? fixture.fixtureClubs![1]
            : Array.Find(fixture.fixtureClubs!, side => side.clubId == fixture.UserTeamID)
                ?? fixture.fixtureClubs![fixture.homeActualScore >= fixture.awayActualScore ? 0 : 1];

    private Control BestPlayer()
    {
        if (fixture.manofmatch <= 0)
            return new Border
            {
                Classes = { "panel" },
                Child = new EmptyNote { Title = Translation.GetText("no-best-player") },
            };
        var player = Game.playerData(fixture.manofmatch);
        bool isHome = fixture.IsOfHomeSide(player.Id);
        var side = fixture.fixtureClubs![isHome ? 0 : 1];
        var colours = isHome ? hosts : guests;
        int rating = side.playerFixtureData.First(played => played.Id == player.Id).performance;
        int goals = fixture.goal.Count(goal => goal.playerid == player.Id && goal.type != Constants.CONST_GOALTYPE_OWNGOAL),
            passes = fixture.assist.Count(pass => pass.playerid == player.Id);
        var done = new[]
        {
            goals > 0 ? Translation.GetText(goals == 1 ? "one-goal" : "many-goals", ("Count", goals.ToString(AppState.Culture))) : "",
            passes > 0
                ? Translation.GetText(passes == 1 ? "one-assist" : "many-assists", ("Count", passes.ToString(AppState.Culture)))
                : "",
        };
        double face = compact ? 190 : 300;
        var words = new StackPanel
        {
            Margin = new Thickness(compact ? 14 : 20),
            VerticalAlignment = VerticalAlignment.Bottom,
            Children =
            {
                new TextBlock
                {
                    Classes = { "display" },
                    Text = rating.ToString(AppState.Culture),
                    FontSize = compact ? 56 : 80,
                    LineHeight = compact ? 56 : 80,
                    Foreground = colours.On,
                },
                new TextBlock
                {
                    Classes = { compact ? "heading" : "title", "name" },
                    Text = player.Surname,
                    Foreground = colours.On,
                },
                new TextBlock
                {
                    Classes = { "bold", "name" },
                    Text = Written.List(done.Where(part => part != "")) is { Length: > 0 } text
                        ? text
                        : Helpers.GetSpacedPositionString(player.FavouredPosition()),
                    Foreground = colours.On,
                },
            },
        };
        var button = new PitchButton(
            new PitchLines
            {
                Ground = colours.Fill,
                Stripes = 8,
                StripeStrength = .04,
                LineStrength = .2,
                Box = 0,
                Circle = face * .43,
            },
            new Picture(Looks.Player(player, fixture.IsInternationalMode), face)
            {
                Margin = new Thickness(0, 0, -14, 0),
                HorizontalAlignment = HorizontalAlignment.Right,
                VerticalAlignment = VerticalAlignment.Bottom,
            },
            new TextBlock
            {
                Classes = { "bold" },
                Text = Translation.GetText("playerinfo-manofmatch"),
                Foreground = colours.On,
                Margin = new Thickness(compact ? 14 : 20, compact ? 12 : 18),
            },
            words
        );
        Avalonia.Automation.AutomationProperties.SetName(button, player.FullName);
        UI.GetInstance().LinkToPlayer(button, player.Id);
        return button;
    }

    /// <summary>
    /// After a league match, the table of that evening around the user's club or the home team; else the best players of the other team.
    /// </summary>
    private Control Below()
    {
        short own = Game.GetCurrentUserClubID(),
            club = fixture.IsForSpecificTeam(own) ? own : fixture.HomeTeamID;
        if (fixture.competitiontype == (int)CompetitionType.League && Helpers.GetLeagueFromSeason(fixture.CompetitionID) is { } league)
            return new HomeTablePanel(UI.GetInstance(), LeagueWeeks.UpTo(league, fixture.Time), club, compact ? 238 : 336, compact);
        var other = fixture.fixtureClubs!.First(side => side != SideAtRight);
        return new Border { Classes = { "panel" }, Child = BestOf(other) };
    }

    private ScrollViewer Story(List<MatchEvent> events)
    {
        var rows = new StackPanel();
        foreach (var (place, entry) in events.Concat(MatchEvent.ShootOutOf(fixture)).Index())
            rows.Children.Add(new MatchEventRow(entry, place % 2 == 0));
        if (events.Count == 0)
            rows.Children.Add(new EmptyNote { Title = Translation.GetText("no-events") });
        return new ScrollViewer { VerticalScrollBarVisibility = ScrollBarVisibility.Auto, Content = rows };
    }

    private Border Figures()
    {
        var (home, away) = (fixture.fixtureClubs![0], fixture.fixtureClubs[1]);
        var bars = new UniformGrid { Columns = 1, Margin = new Thickness(compact ? 14 : 20, 0) };
        Add("possession", home.possession, away.possession, Written.PercentFormat);
        Add("shots", home.shotsongoal, away.shotsongoal);
        Add("shots-on-target", home.shotsontarget, away.shotsontarget);
        Add("attr-corners", home.corners, away.corners);
        Add(
            "yellow-cards",
            fixture.yellow.Count(card => home.Contains(card.playerid)),
            fixture.yellow.Count(card => !home.Contains(card.playerid))
        );
        Add("red-cards", fixture.red.Count(card => home.Contains(card.playerid)), fixture.red.Count(card => !home.Contains(card.playerid)));
        bars.Height = (compact ? 40 : 54) * bars.Children.Count;
        bars[DockPanel.DockProperty] = Dock.Top;
        return Panel("match-stats", new DockPanel { Children = { bars, BestOf(SideAtRight) } });

        void Add(TextKey name, int left, int right, string format = "0")
        {
            var bar = ComparisonBar.Of(Translation.GetText(name), left, right, format, hosts, guests);
            bar.VerticalAlignment = VerticalAlignment.Center;
            bars.Children.Add(bar);
        }
    }

    /// <summary>The best players of a team, as many as fit.</summary>
    private DockPanel BestOf(FixtureClub side)
    {
        var list = new WholeRows();
        foreach (var played in MatchRatings.Best(fixture, side, Team.Starters))
        {
            var player = Game.playerData(played.Id);
            var figure = MatchRatings.Figure(played.performance);
            figure.Classes.Add("sub");
            (figure.VerticalAlignment, figure[DockPanel.DockProperty]) = (VerticalAlignment.Center, Dock.Right);
            double face = compact ? 28 : 36;
            var row = new Button
            {
                Classes = { "bare", "row" },
                HorizontalAlignment = HorizontalAlignment.Stretch,
                Content = new DockPanel
                {
                    Height = compact ? 36 : 46,
                    HorizontalSpacing = 12,
                    Margin = new Thickness(compact ? 14 : 20, 0),
                    Children =
                    {
                        new Border
                        {
                            Width = face,
                            Height = face,
                            CornerRadius = new CornerRadius(4),
                            ClipToBounds = true,
                            Background = (fixture.IsOfHomeSide(player.Id) ? hosts : guests).Wash,
                            Child = new Picture { Recipe = Looks.Player(player, fixture.IsInternationalMode) },
                        },
                        figure,
                        new TextBlock
                        {
                            Classes = { "bold", "name" },
                            Text = player.FullName,
                            VerticalAlignment = VerticalAlignment.Center,
                        },
                    },
                },
            };
            Avalonia.Automation.AutomationProperties.SetName(row, player.FullName);
            UI.GetInstance().LinkToPlayer(row, player.Id);
            list.Children.Add(row);
        }
        var title = new Snug
        {
            Child = Title("best-ratings-of", ("Club", fixture.GetTeamName(side.clubId))),
            [DockPanel.DockProperty] = Dock.Top,
        };
        return new DockPanel { Children = { title, list } };
    }

    private static Border Panel(TextKey title, Control content)
    {
        var head = Title(title);
        DockPanel.SetDock(head, Dock.Top);
        return new Border
        {
            Classes = { "panel" },
            Child = new DockPanel { Children = { head, content } },
        };
    }

    private static TextBlock Title(TextKey key, params (string, string)[] values) =>
        new()
        {
            Classes = { "panelTitle", "name" },
            Text = Translation.GetText(key, values),
            Margin = new Thickness(16, 14, 16, 8),
        };

    private void Add(Control part, int column, int row)
    {
        SetColumn(part, column);
        SetRow(part, row);
        Children.Add(part);
    }
}
