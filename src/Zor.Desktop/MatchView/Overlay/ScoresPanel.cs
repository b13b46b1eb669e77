using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The league table as it would be if all matches ended now, and the scores of the other matches.</summary>
public sealed class ScoresPanel : MatchPanel
{
    private readonly Grid headings;
    private readonly StackPanel rows = new();
    private readonly Tabs tabs = new() { Classes = { "segments" }, Margin = new Thickness(12, 0, 12, 8) };
    private bool isStale = true;

    public ScoresPanel(WatchedMatch match, bool compact)
        : base(match, "live-scores", compact)
    {
        // Leaves room for a whole name beside the figures.
        Width = compact ? 300 : 360;
        headings = Headings();
        bool hasTable = Controller.LiveDay.Table.Count > 0;
        if (hasTable)
        {
            tabs.Items.Add(new Tab { Content = Translation.GetText("table") });
            tabs.Items.Add(new Tab { Content = Translation.GetText("matches") });
            tabs.SelectedIndex = 0;
            tabs.SelectionChanged += (_, _) => Draw();
            Add(tabs);
        }
        Add(headings);
        Add(new ScrollViewer { VerticalScrollBarVisibility = ScrollBarVisibility.Auto, Content = rows }, fills: true);
        Refresh();
    }

    public override void Refresh()
    {
        if (isStale)
            Draw();
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Controller.LiveDay.Changed += MarkStale;
        isStale = true;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        Controller.LiveDay.Changed -= MarkStale;
        base.OnDetachedFromVisualTree(e);
    }

    private void MarkStale() => isStale = true;

    private void Draw()
    {
        isStale = false;
        rows.Children.Clear();
        headings.IsVisible = tabs.SelectedIndex == 0;
        if (headings.IsVisible)
            rows.Children.AddRange(Controller.LiveDay.Table.Select(TableRow));
        else
            rows.Children.AddRange(Controller.LiveDay.Scores.Select(ScoreRow));
        if (rows.Children.Count == 0)
            rows.Children.Add(
                new TextBlock
                {
                    Classes = { "t2", "wrap" },
                    Text = Translation.GetText("no-other-matches"),
                    Margin = new Thickness(16, 0, 16, 8),
                }
            );
    }

    private Grid Headings()
    {
        var line = Line(24);
        foreach (var (column, key) in new (int, TextKey)[] { (2, "team"), (3, "p"), (4, "gd"), (5, "pts") })
        {
            var heading = new Snug
            {
                Child = new TextBlock { Classes = { "caption", "t3" }, Text = Caption.Of(Translation.GetText(key)) },
                HorizontalAlignment = column == 2 ? HorizontalAlignment.Left : HorizontalAlignment.Right,
                VerticalAlignment = VerticalAlignment.Center,
            };
            ToolTip.SetTip(heading, Glossary.Explain(key));
            Put(line, column, heading);
        }
        return line;
    }

    private Grid Line(double height) =>
        new()
        {
            ColumnDefinitions = new ColumnDefinitions(IsCompact ? "20,12,*,34,30,36" : "22,18,*,44,36,44"),
            ColumnSpacing = IsCompact ? 4 : 6,
            Height = height,
            Margin = new Thickness(12, 0),
        };

    private Border TableRow(LiveTableOutput club, int place)
    {
        var (icon, colour) = Math.Sign(club.StartPosition - club.currentPosition) switch
        {
            > 0 => ("MenuUp", Paint.Pos),
            < 0 => ("MenuDown", Paint.Neg),
            _ => ("Minus", Paint.T3),
        };
        var line = Line(IsCompact ? 26 : 32);
        Put(
            line,
            0,
            new ZoneMark
            {
                Zone = ZoneOf(club),
                Margin = new Thickness(-6, 0, 0, 0),
                HorizontalAlignment = HorizontalAlignment.Left,
            }
        );
        Put(line, 0, Text(club.currentPosition.ToString(CultureInfo.InvariantCulture), "t3", TextAlignment.End));
        Put(
            line,
            1,
            new GameIcon
            {
                Icon = icon,
                Size = icon == "Minus" ? 12 : 20,
                Foreground = colour,
                HorizontalAlignment = HorizontalAlignment.Center,
                VerticalAlignment = VerticalAlignment.Center,
            }
        );
        Put(line, 2, Pose.Label(club.clubName, "small"));
        Put(line, 3, Text(club.played.ToString(CultureInfo.InvariantCulture), "t3", TextAlignment.End));
        Put(line, 4, Text(Cultures.Signed(club.currentGoalDifference), "t2", TextAlignment.End));
        Put(line, 5, Text(club.currentPoints.ToString(CultureInfo.InvariantCulture), "bold", TextAlignment.End));
        bool isOwn = club.clubID == Controller.MatchdayData.GetUserTeam().clubDataID;
        return new Border
        {
            Background =
                isOwn ? Paint.ClubWash
                : place % 2 == 0 ? Paint.Stripe
                : null,
            Child = line,
        };
    }

    /// <summary>What the place would lead to if all matches ended now.</summary>
    private TableZone ZoneOf(LiveTableOutput club) =>
        Helpers.GetLeagueFromSeason(club.leagueID) is { } league
            ? TableZones.Of(league, club.currentPosition, club.clubID, Helpers.GetContinentalPromoted(league))
        : Game.GetInstance().g_competitions.GetValueOrDefault(Controller.MatchdayData.coreFixture?.CompetitionID ?? -1) is { } competition
        && competition.Groups.Find(group => group.TeamIDs.Contains(club.clubID)) is { } found
            ? StandingViews.ZoneOf(competition, found, club.currentPosition - 1)
        : TableZone.None;

    /// <summary>The clubs stand below each other, so that there is room for their badges and whole names.</summary>
    private Border ScoreRow(LiveScoresOutput game, int place)
    {
        var pair = new StackPanel { Margin = new Thickness(12, 4) };
        Side(game.homeClubID, game.homeClubName, game.homeScore);
        Side(game.awayClubID, game.awayClubName, game.awayScore);
        return new Border { Background = place % 2 == 0 ? Paint.Stripe : null, Child = pair };

        void Side(short id, string name, int goals)
        {
            var club = new ClubCell { BadgeSize = 18 };
            club.Show(Looks.Team(id, Controller.MatchdayData.matchFixture.matchType), name);
            var line = new Grid { ColumnDefinitions = new ColumnDefinitions("*,24"), Height = IsCompact ? 22 : 26 };
            Put(line, 0, club);
            Put(line, 1, Text(goals.ToString(CultureInfo.InvariantCulture), "bold", TextAlignment.End));
            pair.Children.Add(line);
        }
    }

    private static TextBlock Text(string text, string look, TextAlignment alignment) =>
        new()
        {
            Classes = { "small", look },
            Text = text,
            TextAlignment = alignment,
            VerticalAlignment = VerticalAlignment.Center,
            TextTrimming = TextTrimming.CharacterEllipsis,
        };

    private static void Put(Grid line, int column, Control part)
    {
        Grid.SetColumn(part, column);
        line.Children.Add(part);
    }
}
