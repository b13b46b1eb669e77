using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;
using ME;

namespace Zor.Desktop;

/// <summary>
/// A small pitch that shows the problem of which the assistant speaks: shots, or how much each side had the ball in one third.
/// </summary>
public sealed class IssuePitch : Border
{
    private readonly WatchedMatch match;

    /// <param name="words">What the assistant has said about it.</param>
    public IssuePitch(WatchedMatch match, PitchIssue issue, string words, bool compact, Action close)
    {
        this.match = match;
        Classes.Add("overScene");
        (Padding, HorizontalAlignment, VerticalAlignment) = (
            new Thickness(compact ? 16 : 20),
            HorizontalAlignment.Center,
            VerticalAlignment.Center
        );
        double length = compact ? 480 : 680;
        var frame = PitchFrame.Around(issue.Marks);
        var picture = new Panel
        {
            Width = frame.Size.Width,
            Height = frame.Size.Height,
            ClipToBounds = true,
            Children =
            {
                frame.Grass(),
                new AnalysisPitch { Marks = issue.Marks, Frame = frame },
            },
        };
        var pitch = new Panel
        {
            Width = length,
            Height = length / frame.Size.AspectRatio,
            Children = { new Viewbox { Child = picture } },
        };
        if (issue.Third is { } third)
            pitch.Children.Add(Third(third, issue.Share, compact));
        // The home side defends the left end.
        if (frame.Goal <= 0)
            pitch.Children.Add(Badge(match.Home, HorizontalAlignment.Left));
        if (frame.Goal >= 0)
            pitch.Children.Add(Badge(match.Away, HorizontalAlignment.Right));
        var shut = Pose.Button(Translation.GetText("close"), close).Id("CloseIssue");
        DockPanel.SetDock(shut, Dock.Right);
        var text = Pose.Text(words, "bold", "wrap");
        text.VerticalAlignment = VerticalAlignment.Center;
        Child = new StackPanel
        {
            Width = length,
            Spacing = 12,
            Children =
            {
                new DockPanel { HorizontalSpacing = 16, Children = { shut, text } },
                pitch,
            },
        };
        if (issue.Marks.Count > 0)
            ((StackPanel)Child).Children.Add(Legend(issue.Marks));
    }

    /// <summary>The share of the ball that each side had in a third, on the side of its club's badge.</summary>
    /// <param name="share">The share of the user's side.</param>
    private Grid Third(int third, int share, bool compact)
    {
        int hosts = match.Controller.homeAway == TeamID.HOME ? share : 100 - share;
        var shares = Pose.Row(4, Share(TeamID.HOME, hosts), Share(TeamID.AWAY, 100 - hosts));
        (shares.HorizontalAlignment, shares.VerticalAlignment) = (HorizontalAlignment.Center, VerticalAlignment.Center);
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,*,*"),
            Children =
            {
                new Panel
                {
                    Children =
                    {
                        new Border { Background = Paint.Warn, Opacity = .22 },
                        shares,
                    },
                    [Grid.ColumnProperty] = third,
                },
            },
        };

        Border Share(TeamID side, int percent)
        {
            var paint = match.PaintOf(side);
            return new Border
            {
                Background = paint.Fill,
                CornerRadius = new CornerRadius(4),
                Padding = new Thickness(compact ? 8 : 12, 6),
                Child = new TextBlock
                {
                    Classes = { "heading" },
                    Foreground = paint.On,
                    Text = Written.Percent(percent),
                },
            };
        }
    }

    /// <summary>The badge of the club whose goal is at that end.</summary>
    private static Picture Badge(ClubLook club, HorizontalAlignment end) =>
        new()
        {
            Recipe = club.Badge,
            Width = 32,
            Height = 32,
            Margin = new Thickness(8),
            HorizontalAlignment = end,
            VerticalAlignment = VerticalAlignment.Top,
        };

    private static WrapPanel Legend(IReadOnlyList<StatsMark> marks)
    {
        var legend = new WrapPanel { ItemSpacing = 20 };
        foreach (var kind in marks.GroupBy(mark => mark.kind).OrderBy(kind => kind.Key))
            legend.Children.Add(
                Pose.Row(
                    8,
                    new Ellipse
                    {
                        Width = 10,
                        Height = 10,
                        Fill = StatsColours.Of(kind.Key),
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                    Pose.Text($"{StatsColours.Name(kind.Key)} {kind.Count()}", "t2")
                )
            );
        return legend;
    }
}
