using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Compares the user's line-up with the one that the next opponent will probably choose, and says who will be missing.</summary>
[Screen(Constants.TACTICS_SQUAD_SCREEN, IsOfOwnClub = true)]
public sealed class NextOpponentPage : GamePage
{
    protected override Control Draw(bool compact)
    {
        if (TacticsController.NextMatch is not { TeamsInitialised: true } fixture)
            return new EmptyNote { Title = Translation.GetText("no-next-opponent") };
        short own = fixture.UserTeamID,
            other = fixture.OpponentId(own);
        var opponent = fixture.IsInternationalMode
            ? PredictedSide.OfCountry(Game.GetInternationalTeam(other)!, fixture)
            : PredictedSide.OfClub(Game.clubData(other)!, fixture);
        var tactics = TacticsController.MainSceneTactics;
        PlayerData[] men = [.. tactics.lineUp.Where(id => id > 0).Select(Game.playerData)];
        (IEnumerable<int>, int) ourSide = (tactics.lineUp, tactics.inst!.formationid),
            theirSide = (opponent.Players.Select(player => player.Id), opponent.Formation);
        var view = FixtureViews.Of(fixture);
        bool isHome = fixture.HomeTeamID == own;
        double gap = FrameSizes.Of(compact).Gap;
        Control ours = PredictedSideView.Eleven(men, tactics.inst.formationid, compact),
            theirs = PredictedSideView.Eleven(opponent.Players, opponent.Formation, compact);
        var sides = new Grid { ColumnDefinitions = new ColumnDefinitions(compact ? "*,300,*" : "*,440,*"), ColumnSpacing = gap };
        sides.Children.AddRange([
            isHome ? ours : theirs,
            Between(fixture, view, isHome ? [ourSide, theirSide] : [theirSide, ourSide], opponent, compact),
            isHome ? theirs : ours,
        ]);
        for (int column = 0; column < sides.Children.Count; column++)
            Grid.SetColumn(sides.Children[column], column);
        return new DockPanel { VerticalSpacing = gap, Children = { Meeting(fixture, view, compact), sides } };
    }

    private static Border Meeting(Fixture fixture, FixtureView view, bool compact)
    {
        var day = Pose.Column(
            0,
            new Snug { Child = Line(view.DateText, "bold", "t2"), MaxWidth = compact ? 80 : 122 },
            Line(TimeDateHelpers.FormatTimeOnly(fixture.Time), compact ? "heading" : "xl")
        );
        var hero = new MatchHero(
            view,
            day,
            (From(view.Home!), From(view.Away!)),
            compact ? 112 : 180,
            compact ? 64 : 104,
            isNarrow: false,
            (ManagerLine.Of(view.Home!.Id), ManagerLine.Of(view.Away!.Id))
        )
        {
            [DockPanel.DockProperty] = Dock.Top,
        };
        return new Border
        {
            Classes = { "panel" },
            ClipToBounds = true,
            Child = new DockPanel { Children = { hero, new MatchBand(fixture, null, compact) } },
            [DockPanel.DockProperty] = Dock.Top,
        };
    }

    /// <summary>The country, the league and the place of a club; empty for a national team.</summary>
    private static string[] From(ClubLook side) => side.Id > 0 ? [ClubHero.Home(Game.clubData((short)side.Id)!)] : [];

    /// <param name="sides">The line-ups and formations of both teams, the home team first.</param>
    private static Border Between(
        Fixture fixture,
        FixtureView view,
        IReadOnlyList<(IEnumerable<int> LineUp, int Formation)> sides,
        PredictedSide opponent,
        bool compact
    )
    {
        var colours = ClubPaint.Rivals(view.Home!, view.Away!);
        var comparison = new SideComparison(
            fixture,
            colours,
            (side, line) =>
                SideComparison.Average(
                    SideComparison.InTheirPlaces(sides[side].LineUp, sides[side].Formation, player => player.DisplayRating),
                    line
                ),
            compact
        );
        comparison.Children.Insert(0, Stars(view, compact));
        return new Border
        {
            Classes = { "panel" },
            Padding = new Thickness(0, compact ? 8 : 16),
            Child = new Grid
            {
                RowSpacing = compact ? 8 : 20,
                RowDefinitions = new RowDefinitions(compact ? "*,160" : "Auto,*"),
                Children =
                {
                    new SnugBlock { Child = comparison },
                    Danger(opponent, fixture.HomeTeamID == fixture.UserTeamID ? colours.Away : colours.Home, compact),
                },
            },
        };
    }

    /// <summary>Stars for the strength of both teams and, for clubs, for their wealth.</summary>
    private static StackPanel Stars(FixtureView view, bool compact)
    {
        var (home, away) = (view.Home!.Id, view.Away!.Id);
        return home > 0
            ? Pose.Column(
                compact ? 4 : 10,
                Row("team-strength", (stars, side) => Helpers.calculateStarRating(stars, Game.clubData((short)side)!)),
                Row("finances", (stars, side) => Helpers.calculateFiananceStarRating(stars, (short)side))
            )
            : Pose.Column(
                0,
                Row(
                    "team-strength",
                    (stars, side) => Helpers.CalculateStarRating(stars, Game.GetInternationalTeam(-side)!.Squad.Top15DisplayRating)
                )
            );

        Grid Row(TextKey name, Action<StarRow, int> fill)
        {
            var title = Pose.Label(Translation.GetText(name), "t2");
            (title.HorizontalAlignment, title[Grid.ColumnProperty]) = (HorizontalAlignment.Center, 1);
            return new Grid { ColumnDefinitions = new ColumnDefinitions("Auto,*,Auto"), Children = { Of(home, 0), title, Of(away, 2) } };

            StarRow Of(int side, int column)
            {
                var stars = new StarRow { Size = compact ? 14 : 18, VerticalAlignment = VerticalAlignment.Center };
                fill(stars, side);
                Grid.SetColumn(stars, column);
                return stars;
            }
        }
    }

    /// <summary>The opponent's key man, and beside him who will not be there.</summary>
    private static DockPanel Danger(PredictedSide opponent, ClubPaint colours, bool compact)
    {
        var missing = new ScrollViewer { Padding = new Thickness(0, 0, 12, 0), Content = PredictedSideView.Missing(opponent) };
        var row = new DockPanel
        {
            HorizontalSpacing = compact ? 10 : 20,
            Margin = new Thickness(compact ? 14 : 20, 0),
            [Grid.RowProperty] = 1,
        };
        if (opponent.KeyPlayer is { } key)
        {
            var portrait = new PlayerPortrait
            {
                Width = compact ? 108 : 168,
                Height = double.NaN,
                MaxHeight = 240,
                FaceSize = compact ? 124 : 168,
                Colours = colours,
            };
            portrait.Show(PlayerViews.Briefly(key));
            var card = new Button
            {
                Classes = { "bare" },
                VerticalAlignment = VerticalAlignment.Top,
                Content = portrait,
            };
            Hub.LinkToPlayer(card, key.Id);
            var title = Pose.Label(Translation.GetText("key-player"), "panelTitle");
            title[DockPanel.DockProperty] = Dock.Top;
            row.Children.Add(
                new DockPanel
                {
                    Width = portrait.Width,
                    VerticalSpacing = compact ? 4 : 8,
                    Children = { title, card },
                }
            );
        }
        row.Children.Add(missing);
        return row;
    }

    private static TextBlock Line(string text, params string[] classes)
    {
        var line = Pose.Text(text, classes);
        line.HorizontalAlignment = HorizontalAlignment.Center;
        return line;
    }
}
