using System.Globalization;
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// The commentary on the match, beside the minute in the colours of the side that it is about. A press opens everything that has been said
/// so far.
/// </summary>
public sealed class CommentaryBar : StackPanel
{
    /// <summary>For lines that must not be overlooked, the colours are exchanged after each of these intervals, in seconds.</summary>
    private const double Flash = .25;

    private const int MostTold = 80;

    private const double Least = 360;

    private readonly WatchedMatch match;
    private readonly bool compact;
    private readonly Border bar,
        tab;
    private readonly TextBlock minute = new()
    {
        Classes = { "bold" },
        HorizontalAlignment = HorizontalAlignment.Center,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly TextBlock line = new()
    {
        Classes = { "bold" },
        TextWrapping = TextWrapping.Wrap,
        TextTrimming = TextTrimming.CharacterEllipsis,
        MaxLines = 2,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly StackPanel rows = new() { Spacing = 2 };
    private readonly Border told;
    private CommenteryData? shown;
    private double flashed;

    public CommentaryBar(WatchedMatch match, bool compact)
    {
        (this.match, this.compact) = (match, compact);
        Spacing = 8;
        (HorizontalAlignment, VerticalAlignment) = (HorizontalAlignment.Left, VerticalAlignment.Bottom);
        (minute.FontSize, line.FontSize, line.Margin) = (compact ? 16 : 20, compact ? 15 : 19, new Thickness(compact ? 14 : 22, 0));
        tab = new Border
        {
            Width = compact ? 56 : 84,
            Child = minute,
            [DockPanel.DockProperty] = Dock.Left,
        };
        bar = new Border
        {
            Classes = { "overScene" },
            Height = compact ? 52 : 68,
            ClipToBounds = true,
            Child = new DockPanel { Children = { tab, line } },
        };
        told = new Border
        {
            Classes = { "overScene" },
            Padding = new Thickness(compact ? 12 : 16),
            IsVisible = false,
            Child = new ScrollViewer
            {
                MaxHeight = compact ? 220 : 320,
                VerticalScrollBarVisibility = ScrollBarVisibility.Auto,
                Content = rows,
            },
        };
        var open = new Button
        {
            Classes = { "bare" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Stretch,
            Content = bar,
        }.Id("Commentary");
        AutomationProperties.SetName(open, Translation.GetText("commentary-all"));
        open.OnPress(() =>
        {
            told.IsVisible = !told.IsVisible;
            ListTold();
        });
        Children.AddRange([told, open]);
        IsVisible = false;
    }

    public bool IsListOpen => told.IsVisible;

    private CommentaryFeed Feed => match.Told;

    /// <summary>Shows what has been said since the last call.</summary>
    /// <param name="seconds">Real time since the last call.</param>
    /// <param name="end">How far to the right the bar can reach.</param>
    public void Refresh(double seconds, double end)
    {
        Width = Math.Clamp(end - Margin.Left, Least, compact ? 520 : 1000);
        var controller = match.Controller;
        int known = Feed.allCommenteryData.Count;
        if (controller.InFastMode)
        {
            match.Commentary.PassOver();
            Feed.FallSilent();
        }
        else if (controller.IsInReplay)
        {
            var said = match.Commentary.TellAgain(controller.ShownTime);
            Feed.Repeat(controller.IsMatchPaused ? 0 : seconds, said, said == null ? 0 : controller.MinuteOf(said.Moment));
        }
        else
        {
            Listen(controller.IsMatchPaused ? 0 : seconds);
        }
        // Nobody can read along with a match that flies by.
        bool isReadable = controller.timeScale <= CommentaryFeed.Followed && !controller.IsQuickPlay;
        IsVisible = !controller.HasFinishedMatch && (Feed.Shown != null && isReadable || told.IsVisible);
        bar.Opacity = Feed.Shown == null ? 0 : 1;
        if (told.IsVisible && known != Feed.allCommenteryData.Count)
            ListTold();
        if (Feed.Shown is not { } now)
            return;
        flashed = now == shown ? flashed + seconds : 0;
        if (now != shown || now.line.flashing)
            Colour(now);
        shown = now;
    }

    /// <summary>When the match runs fast, several things may have been said since the last call.</summary>
    private void Listen(double seconds)
    {
        var controller = match.Controller;
        cCommentaryRes? said;
        do
        {
            said = match.Commentary.updateCommentary();
            Feed.Update(seconds, said, said == null ? 0 : controller.MinuteOf(said.Moment), controller.timeScale);
            seconds = 0;
        } while (said != null);
    }

    private void Colour(CommenteryData now)
    {
        (line.Text, minute.Text) = (now.message, now.time.ToString(CultureInfo.InvariantCulture));
        var (fill, ink) = ColoursOf(now.line);
        (tab.Background, minute.Foreground) = (fill, ink);
        (bar.Background, line.Foreground) =
            !now.line.flashing ? (Paint.OverScene, Paint.Chalk)
            : (int)(flashed / Flash) % 2 == 0 ? (fill, ink)
            : (ink, fill);
    }

    private (IBrush Fill, IBrush Ink) ColoursOf(cCommentaryRes said)
    {
        var side = match.PaintOf(said.side);
        return said.card switch
        {
            IncidentType.YellowCard => (Paint.Gold, Paint.Ink),
            IncidentType.SecondYellowCard or IncidentType.RedCard => (Paint.Neg, Paint.Ink),
            _ => (side.Fill, side.On),
        };
    }

    /// <summary>Lists the commentary, the latest line first.</summary>
    private void ListTold()
    {
        rows.Children.Clear();
        foreach (var said in Feed.allCommenteryData.Reverse().Take(MostTold))
        {
            var (fill, ink) = ColoursOf(said.line);
            rows.Children.Add(
                new Grid
                {
                    ColumnDefinitions = new ColumnDefinitions("36,*"),
                    ColumnSpacing = 12,
                    MinHeight = compact ? 26 : 32,
                    Children =
                    {
                        new Border
                        {
                            Background = fill,
                            CornerRadius = new CornerRadius(4),
                            Margin = new Thickness(0, 2),
                            Child = new TextBlock
                            {
                                Classes = { "small", "bold" },
                                Foreground = ink,
                                Text = said.time.ToString(CultureInfo.InvariantCulture),
                                HorizontalAlignment = HorizontalAlignment.Center,
                                VerticalAlignment = VerticalAlignment.Center,
                            },
                        },
                        new TextBlock
                        {
                            Classes = { "wrap", said.line.rank == CommentaryRank.Event ? "bold" : "t2" },
                            Text = said.message,
                            VerticalAlignment = VerticalAlignment.Center,
                            [Grid.ColumnProperty] = 1,
                        },
                    },
                }
            );
        }
    }
}
