using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The table as it would be if all matches ended now, and how the others stand.</summary>
public sealed class ScoresPanel : MatchPanel
{
    private readonly StackPanel rows = new();
    private readonly Tabs tabs = new() { Classes = { "segments" }, Margin = new Thickness(12, 0, 12, 8) };
    private bool isStale = true;

    public ScoresPanel(WatchedMatch match, bool compact)
        : base(match, "live-scores", compact)
    {
        bool hasTable = Controller.LiveDay.Table.Count > 0;
        if (hasTable)
        {
            tabs.Items.Add(new Tab { Content = Translation.GetText("table") });
            tabs.Items.Add(new Tab { Content = Translation.GetText("matches") });
            tabs.SelectedIndex = 0;
            tabs.SelectionChanged += (_, _) => Draw();
            Add(tabs);
        }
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
        if (tabs.SelectedIndex == 0)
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

    private Border TableRow(LiveTableOutput club, int place)
    {
        var (icon, colour) = Math.Sign(club.StartPosition - club.currentPosition) switch
        {
            > 0 => ("MenuUp", Paint.Pos),
            < 0 => ("MenuDown", Paint.Neg),
            _ => ("Minus", Paint.T3),
        };
        var line = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(IsCompact ? "20,12,*,18,28,20" : "22,18,*,22,32,26"),
            ColumnSpacing = IsCompact ? 4 : 6,
            Height = IsCompact ? 26 : 32,
            Margin = new Thickness(12, 0),
        };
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
        Put(line, 2, Text(club.clubName, "name", TextAlignment.Start));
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

    private Border ScoreRow(LiveScoresOutput game, int place)
    {
        var line = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,46,*"),
            ColumnSpacing = 6,
            Height = IsCompact ? 30 : 36,
            Margin = new Thickness(12, 0),
        };
        Put(line, 0, Text(game.homeClubName, "name", TextAlignment.End));
        Put(
            line,
            1,
            new Border
            {
                Classes = { "raise" },
                Height = 24,
                Child = Text(new MatchScore(game.homeScore, game.awayScore).ToString(), "bold", TextAlignment.Center),
            }
        );
        Put(line, 2, Text(game.awayClubName, "name", TextAlignment.Start));
        return new Border { Background = place % 2 == 0 ? Paint.Stripe : null, Child = line };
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
