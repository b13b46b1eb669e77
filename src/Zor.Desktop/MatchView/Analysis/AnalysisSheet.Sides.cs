using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <remarks>Who had the ball, and where. Both sides are shown at once, since one says little without the other.</remarks>
public sealed partial class AnalysisSheet
{
    private const string Onwards = "ArrowRight";

    private bool ShowsBoth => Page is OverviewMenuOptions.Possession or OverviewMenuOptions.Ball;

    private StackPanel Direction()
    {
        var words = Pose.Text(Translation.GetText("stats-direction"), "small", "t2");
        words.VerticalAlignment = VerticalAlignment.Center;
        var row = Pose.Row(6, words, arrow);
        (row.HorizontalAlignment, row.Margin, row[DockProperty]) = (
            HorizontalAlignment.Center,
            new Thickness(0, compact ? 6 : 10, 0, 0),
            Dock.Bottom
        );
        return row;
    }

    private Grid Both()
    {
        var both = new Grid { ColumnDefinitions = new ColumnDefinitions("*,*"), ColumnSpacing = FrameSizes.Of(compact).Gap };
        foreach (var team in KEY.teams)
        {
            var frame = PitchFrame.Whole(team);
            var pitch = new Panel
            {
                Width = frame.Size.Width,
                Height = frame.Size.Height,
                FlowDirection = FlowDirection.LeftToRight,
                Children = { frame.Grass(), Page == OverviewMenuOptions.Ball ? BallOf(team, frame) : Thirds(team) },
            };
            both.Children.Add(
                new DockPanel
                {
                    Children =
                    {
                        Heading(team),
                        new Viewbox { Child = pitch, Stretch = Stretch.Uniform },
                    },
                    [Grid.ColumnProperty] = (int)team,
                }
            );
        }
        return both;
    }

    private StackPanel Heading(TeamID team)
    {
        var club = team == TeamID.HOME ? match.Home : match.Away;
        var name = Pose.Text(club.Name, "subheading", "name");
        name.VerticalAlignment = VerticalAlignment.Center;
        var heading = Pose.Row(10, new Picture(club.Badge, compact ? 22 : 30), name);
        (heading.HorizontalAlignment, heading.Margin, heading[DockProperty]) = (
            HorizontalAlignment.Center,
            new Thickness(0, 0, 0, compact ? 6 : 10),
            Dock.Top
        );
        return heading;
    }

    /// <summary>A heat map of the ball while a side had it.</summary>
    private Image BallOf(TeamID team, PitchFrame frame) =>
        new()
        {
            Source = HeatOf(frame, events.BallPositions.Positions.Where(ball => ball.teamOnBall == team).Select(ball => ball.Position)),
            Stretch = Stretch.Fill,
        };

    /// <summary>How much of a side's play was in each third of the pitch, from its own goal to the other.</summary>
    private UniformGrid Thirds(TeamID team)
    {
        int[] shares = WholeShares(events.GetPossessionData(team));
        if (team == TeamID.AWAY)
            Array.Reverse(shares);
        var thirds = new UniformGrid { Rows = 1 };
        foreach (int share in shares)
            thirds.Children.Add(
                new Panel
                {
                    Children =
                    {
                        new Border { Background = PaintOf(team).Fill, Opacity = .15 + .6 * share / 100 },
                        // On a dark plate, since the figures would not stand out from the colour of a white club.
                        new Border
                        {
                            Background = Paint.OverScene,
                            CornerRadius = new CornerRadius(6),
                            Padding = new Thickness(20, 8),
                            HorizontalAlignment = HorizontalAlignment.Center,
                            VerticalAlignment = VerticalAlignment.Center,
                            Child = new TextBlock { Classes = { "display" }, Text = Written.Percent(share, "0") },
                        },
                    },
                }
            );
        return thirds;
    }

    /// <summary>
    /// Turns shares into whole numbers that add up to a hundred. Shares that lose most by rounding down get what is left over. Before
    /// anything has happened, all are 0.
    /// </summary>
    private static int[] WholeShares(float[] shares)
    {
        if (shares.Any(float.IsNaN))
            return new int[shares.Length];
        int[] whole = [.. shares.Select(share => (int)share)];
        foreach (
            int place in whole
                .Index()
                .OrderByDescending(part => shares[part.Index] - part.Item)
                .Take(100 - whole.Sum())
                .Select(part => part.Index)
                .ToArray()
        )
            whole[place]++;
        return whole;
    }
}
