using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The report of a match: the score as a large picture, and below it the events, the figures and all players.</summary>
[Screen(Constants.MATCH_REPORT_SCREEN, IsFullWindow = true, IsAboutOne = true)]
public sealed class MatchReportPage : GamePage
{
    private const int LongName = 15;

    private int tab;

    protected override void OnOpened() => tab = 0;

    protected override Control Draw(bool compact)
    {
        (Subject as Fixture)?.RestoreFromSQL();
        if (Subject is not Fixture { IsPlayed: true, fixtureClubs: { } sides } fixture)
            return new EmptyNote { Title = Translation.GetText("no-report"), Advice = Translation.GetText("no-report-advice") }.With(
                Translation.GetText("back"),
                Hub.BackButton
            );
        var view = FixtureViews.Of(fixture);
        var (hosts, guests) = ClubPaint.Rivals(view.Home!, view.Away!);
        var head = new Decorator { [DockPanel.DockProperty] = Dock.Top };
        var body = new Decorator { Margin = new Thickness(compact ? 16 : 24, compact ? 12 : 20, compact ? 16 : 24, compact ? 16 : 24) };
        var names = new List<string>
        {
            Translation.GetText("match-stats-short"),
            Translation.GetText("lineups"),
            Translation.GetText("player-ratings"),
        };
        // The analysis needs everything that happened, which is known only of the match that the user has just watched.
        var watched = Hub.LastMatch is { } last && last.Controller.MatchdayData.coreFixture == fixture ? last : null;
        if (watched != null)
            names.Add(Translation.GetText("match-analysis"));
        var tabs = Pose.Views(body, names, tab, View).Id("NavBar");
        tabs.Height = compact ? 44 : 60;
        return new DockPanel
        {
            Children =
            {
                head,
                new MatchBand(fixture, tabs, compact) { [DockPanel.DockProperty] = Dock.Top },
                body,
            },
        };

        Control View(int chosen)
        {
            // The pitch needs the height, so the large picture becomes a single line.
            bool isOnPitch = chosen == 3 && watched != null;
            if (head.Child == null || isOnPitch != (tab == 3))
                head.Child = isOnPitch ? ScoreLine(view, compact) : Hero(fixture, view, compact);
            return (tab = chosen) switch
            {
                0 => new MatchOverview(fixture, hosts, guests, compact),
                1 => Pair(sides, side => LineUp(fixture, side, compact), compact),
                3 when watched != null => new AnalysisSheet(watched, compact, colours: (hosts, guests)),
                _ => Pair(
                    sides,
                    side => new SideSheet(fixture, side, compact ? 28 : 32, (side == sides[0] ? hosts : guests).Line),
                    compact
                ),
            };
        }
    }

    private static MatchHero Hero(Fixture fixture, FixtureView view, bool compact)
    {
        // Long names would run under the button in the corner.
        bool isNarrow = compact || new[] { view.Home!, view.Away! }.Any(club => club.Name.Length > LongName);
        int lines =
            compact ? 3
            : isNarrow ? 4
            : 6;
        return new(
            view,
            Score(fixture, view, compact),
            (MatchTexts.Scorers(fixture, true, lines), MatchTexts.Scorers(fixture, false, lines)),
            compact ? 190 : 304,
            compact ? 96 : 160,
            isNarrow,
            (fixture.fixtureClubs![0].managerId, fixture.fixtureClubs[1].managerId)
        );
    }

    private static MatchHero ScoreLine(FixtureView view, bool compact) =>
        new(
            view,
            Pose.Text(view.Score.ToString()!, compact ? "heading" : "title"),
            ([], []),
            compact ? 64 : 88,
            compact ? 40 : 56,
            corner: FrameSizes.Of(compact).Continue
        );

    private static StackPanel Score(Fixture fixture, FixtureView view, bool compact)
    {
        var score = new TextBlock
        {
            Classes = { "display" },
            Text = view.Score.ToString(),
            HorizontalAlignment = HorizontalAlignment.Center,
        };
        if (!compact)
            (score.FontSize, score.LineHeight, score.LetterSpacing) = (84, 84, 0);
        var words = new StackPanel { Spacing = compact ? 0 : 6, Children = { score } };
        words.Children.Add(
            new TextBlock
            {
                Classes = { "small", "bold", "t2", "wrap" },
                MaxWidth = compact ? 120 : 190,
                Text = MatchTexts.End(fixture),
                TextAlignment = Avalonia.Media.TextAlignment.Center,
                HorizontalAlignment = HorizontalAlignment.Center,
            }
        );
        return words;
    }

    private static Grid Pair(FixtureClub[] sides, Func<FixtureClub, Control> draw, bool compact)
    {
        var pair = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,*"),
            ColumnSpacing = FrameSizes.Of(compact).Gap,
            [Grid.IsSharedSizeScopeProperty] = true,
        };
        foreach (var (column, side) in sides.Index())
        {
            var part = draw(side);
            Grid.SetColumn(part, column);
            pair.Children.Add(part);
        }
        return pair;
    }

    private static Border LineUp(Fixture fixture, FixtureClub side, bool compact)
    {
        var tokens = side
            .playerFixtureData.Where(played => played.Id > 0)
            .Select(
                (played, place) =>
                {
                    bool hasPlayed = MatchRatings.HasPlayed(fixture, played, place);
                    var figure = MatchRatings.Figure(hasPlayed ? played.performance : 0);
                    var marks = MatchMarks
                        .Of(fixture, played.Id)
                        .Concat(
                            fixture.sub.Exists(change => change.playeronid == played.Id || change.playeroffid == played.Id)
                                ? [MatchMarks.Change]
                                : []
                        );
                    var player = Game.playerData(played.Id);
                    return new MatchToken(
                        player,
                        Looks.Player(player, fixture.IsInternationalMode),
                        hasPlayed
                            ? new Border
                            {
                                Background = Paint.Panel,
                                CornerRadius = new CornerRadius(4),
                                MinWidth = 22,
                                Padding = new Thickness(4, 1),
                                Child = figure,
                            }
                            : null,
                        marks,
                        compact ? 32
                            : place < 11 ? 52
                            : 44,
                        isOnPitch: place < 11
                    );
                }
            )
            .ToList();
        return new Border { Classes = { "panel" }, Child = new SidePitch(side.formationId, tokens, compact ? 60 : 84) };
    }
}
