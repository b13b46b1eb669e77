using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The last look before kick-off: both clubs over the whole window, the two elevens as they will run out, and what speaks for whom.</summary>
[Screen(Constants.MATCH_PREVIEW_SCREEEN, IsFullWindow = true)]
public sealed class MatchPreviewPage : GamePage
{
    private const int Starters = 11;

    protected override Control Draw(bool compact)
    {
        var game = Game.GetInstance();
        if (game.g_matchday_nextfix is not { TeamsInitialised: true } fixture)
            return new EmptyNote { Title = Translation.GetText("no-match-today") }.With(Translation.GetText("back"), Hub.BackButton);
        var view = FixtureViews.Of(fixture);
        var (hosts, guests) = ClubPaint.Pair(view.Home!, view.Away!);
        var time = new StackPanel
        {
            Spacing = compact ? 0 : 4,
            Children =
            {
                Centred(TimeDateHelpers.FormatDayAndMonth(fixture.Time), "bold", "t2"),
                Centred(TimeDateHelpers.FormatTimeOnly(fixture.Time), compact ? "xl" : "display"),
            },
        };
        if (MatchTexts.Tie(fixture) is { } tie)
            time.Children.Add(Centred(tie, "small", "t2"));
        var hero = new MatchHero(
            view,
            time,
            (Standing(view.Home!), Standing(view.Away!)),
            compact ? 170 : 304,
            compact ? 90 : 160,
            isNarrow: compact,
            (ManagerLine.Of(view.Home!.Id), ManagerLine.Of(view.Away!.Id))
        )
        {
            [DockPanel.DockProperty] = Dock.Top,
        };

        var sides = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "*,252,*" : "*,424,*"),
            ColumnSpacing = FrameSizes.Of(compact).Gap,
            Margin = compact ? new Thickness(16, 12, 16, 16) : new Thickness(24, 20, 24, 24),
        };
        sides.Children.Add(Eleven(game.g_tm[0], compact));
        sides.Children.Add(Comparison(fixture, game.g_tm, hosts, guests, compact));
        sides.Children.Add(Eleven(game.g_tm[1], compact));
        for (int column = 0; column < 3; column++)
            Grid.SetColumn(sides.Children[column], column);
        return new DockPanel
        {
            Children =
            {
                hero,
                new MatchBand(fixture, QuickPlay(compact), compact) { [DockPanel.DockProperty] = Dock.Top },
                sides,
            },
        };
    }

    /// <summary>Continue leads to a match that is watched; this lets it run by.</summary>
    private static Button QuickPlay(bool compact)
    {
        App.SkipMatch = false;
        var button = new Button
        {
            Classes = { "small" },
            Margin = new Thickness(compact ? 6 : 14, 0),
            HorizontalAlignment = HorizontalAlignment.Left,
            VerticalAlignment = VerticalAlignment.Center,
            Content = Pose.Marked("FastForward", Translation.GetText("quick-play")),
        }.Id("QuickPlay");
        Avalonia.Automation.AutomationProperties.SetName(button, Translation.GetText("quick-play"));
        ToolTip.SetTip(button, Translation.GetText(MatchSettings.QuickGoals ? "quick-play-about-goals" : "quick-play-about"));
        button.OnPress(() =>
        {
            App.SkipMatch = true;
            _ = Core.Background.Watch(Hub.ContinueButtonClick());
        });
        return button;
    }

    private static string[] Standing(ClubLook side) =>
        side.Id > 0 && LeagueList.GetPlayedPosition((short)side.Id) is > 0 and var place
            ? [Translation.GetText("place-in-league", ("Place", Helpers.GetOrdinalString(place, false)))]
            : [];

    private static Border Eleven(Team team, bool compact)
    {
        var tokens = team
            .lineup.Where(id => id > 0)
            .Take(Starters + 7)
            .Select(
                (id, place) =>
                {
                    var player = Game.playerData(id);
                    return new MatchToken(
                        player,
                        Looks.Player(player, team.IsInternationalMode),
                        new RatingHexagon(RatingOf(player), compact ? 20 : 26),
                        [],
                        compact ? 32
                            : place < Starters ? 52
                            : 44,
                        isOnPitch: place < Starters
                    );
                }
            )
            .ToList();
        return new Border { Classes = { "panel" }, Child = new SidePitch(team.formationid, tokens, compact ? 60 : 84) };
    }

    /// <summary>As strong as the user's boosts have made him for today.</summary>
    private static int RatingOf(PlayerData player) =>
        Game.GetInstance().App.matchdayBoost?.GetSelectedPreMatchNewRating(player.Id) is > 0 and var boosted
            ? boosted
            : player.DisplayRating;

    private static Border Comparison(Fixture fixture, Team[] teams, ClubPaint hosts, ClubPaint guests, bool compact)
    {
        var bars = new StackPanel { Spacing = compact ? 10 : 20, Margin = new Thickness(compact ? 14 : 20, 4) };
        Add("average-rating", AverageOf(teams[0]), AverageOf(teams[1]));
        var strips = new Grid { ColumnDefinitions = new ColumnDefinitions("*,*") };
        if (fixture.IsClubMode && Standing(fixture.HomeTeamID) is { } home && Standing(fixture.AwayTeamID) is { } away)
        {
            Add("points-per-match", PerMatch(home.Points, home), PerMatch(away.Points, away), "0.0");
            Add("goals-per-match", PerMatch(home.For, home), PerMatch(away.For, away), "0.0");
            Add("conceded-per-match", PerMatch(home.Against, home), PerMatch(away.Against, away), "0.0");
            double size = compact ? 15 : 24;
            strips.Children.Add(
                new FormStrip
                {
                    Form = home.Form,
                    Size = size,
                    HorizontalAlignment = HorizontalAlignment.Left,
                }
            );
            strips.Children.Add(
                new FormStrip
                {
                    Form = away.Form,
                    Size = size,
                    HorizontalAlignment = HorizontalAlignment.Right,
                    [Grid.ColumnProperty] = 1,
                }
            );
            bars.Children.Add(Centred(Translation.GetText("table-form"), "t2"));
            bars.Children.Add(strips);
        }
        else
        {
            foreach (var (name, line) in LineStrengthPanel.Lines)
                Add(name, AverageOf(teams[0], line), AverageOf(teams[1], line));
        }
        var meetings = new StackPanel { Margin = new Thickness(0, compact ? 6 : 16, 0, 0) };
        var earlier = Game.GetInstance()
            .g_season.Schedule.Index.OfTeamBetween(fixture.HomeTeamID, (GameMode)fixture.MatchType, DateTime.MinValue, fixture.Time)
            .Where(other => other.IsPlayed && other.IsForSpecificTeam(fixture.AwayTeamID))
            .TakeLast(1)
            .ToList();
        if (earlier.Count > 0 && !compact)
        {
            meetings.Children.Add(Title("met-this-season"));
            foreach (var (place, other) in earlier.Index())
            {
                var line = new ScoreLine();
                line.Show(FixtureViews.Of(other));
                meetings.Children.Add(
                    new Border
                    {
                        Background = place % 2 == 0 ? Paint.Stripe : null,
                        Padding = new Thickness(compact ? 4 : 12, 0),
                        Child = line,
                    }
                );
            }
        }
        return new Border
        {
            Classes = { "panel" },
            Child = new SnugBlock
            {
                Child = new StackPanel { Children = { Title("comparison"), bars, meetings, Title("men-to-watch"), Stars(teams, compact) } },
            },
        };

        void Add(TextKey name, double left, double right, string format = "0") =>
            bars.Children.Add(
                new ComparisonBar
                {
                    Format = format,
                    Title = Translation.GetText(name),
                    Home = left,
                    Away = right,
                    HomeFill = hosts.Line,
                    AwayFill = guests.Line,
                }
            );
    }

    /// <summary>The best man of each eleven.</summary>
    private static Grid Stars(Team[] teams, bool compact)
    {
        var stars = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,*"),
            ColumnSpacing = 12,
            Margin = new Thickness(compact ? 14 : 20, 0),
        };
        foreach (var (column, team) in teams.Index())
        {
            var portrait = new PlayerPortrait
            {
                Width = double.NaN,
                Height = compact ? 120 : 168,
                FaceSize = compact ? 108 : 150,
            };
            var best = team.lineup.Take(Starters).Where(id => id > 0).Select(Game.playerData).MaxBy(player => player.DisplayRating)!;
            var view = PlayerViews.Briefly(best);
            portrait.Show(team.IsInternationalMode ? view.InColoursOf(Looks.Nation(team.teamID)) : view);
            var button = new Button
            {
                Classes = { "bare" },
                HorizontalAlignment = HorizontalAlignment.Stretch,
                Content = portrait,
                [Grid.ColumnProperty] = column,
            };
            Hub.LinkToPlayer(button, best.Id);
            stars.Children.Add(button);
        }
        return stars;
    }

    private static StandingView? Standing(short club) =>
        Helpers.GetLeagueFromSeason(Club.GetLeagueDataId(club)) is { } league
            ? Array.Find(StandingViews.Of(league), row => row.Club.Id == club && row.Played > 0)
            : null;

    private static double AverageOf(Team team, BasicPosition? line = null) =>
        team
            .lineup.Take(Starters)
            .Where(id => id > 0)
            .Select(Game.playerData)
            .Where(player => line == null || player.BasicPosition == line)
            .Select(player => (double)RatingOf(player))
            .DefaultIfEmpty()
            .Average();

    private static double PerMatch(int count, StandingView row) => (double)count / row.Played;

    private static TextBlock Title(TextKey key) =>
        new()
        {
            Classes = { "panelTitle", "name" },
            Text = Translation.GetText(key),
            Margin = new Thickness(16, 14, 16, 8),
        };

    private static TextBlock Centred(string text, params string[] classes)
    {
        var block = new TextBlock { Text = text, HorizontalAlignment = HorizontalAlignment.Center };
        block.Classes.AddRange(classes);
        return block;
    }
}
