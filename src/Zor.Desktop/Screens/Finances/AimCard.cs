using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>One wish of the board as a picture: the steps that lead there, or the figure that has to grow.</summary>
public sealed class AimCard : Border
{
    public AimCard(ObjectiveView objective, bool compact)
    {
        Classes.Add("panel");
        Padding = new Thickness(compact ? 14 : 20, compact ? 10 : 16);
        var title = Pose.Text(objective.Title, compact ? "bold" : "sub", "wrap");
        title.MaxLines = 2;
        Child = objective.Steps is { } steps ? Climb(objective, title, steps, compact) : Count(objective, title, compact);
    }

    private static DockPanel Climb(ObjectiveView objective, TextBlock title, AimSteps steps, bool compact)
    {
        var now = Pose.Text(objective.Now, compact ? "heading" : "title");
        (now.Margin, now[DockPanel.DockProperty]) = (new Thickness(16, 0, 0, 0), Dock.Right);
        return new DockPanel
        {
            VerticalSpacing = compact ? 6 : 12,
            Children =
            {
                new DockPanel { Children = { now, Pose.Column(2, title, objective.Deadline()) }, [DockPanel.DockProperty] = Dock.Top },
                new Stairs(steps, new BadgeRecipe(Looks.Club(Game.GetCurrentUserClubID()))),
            },
        };
    }

    private static SnugBlock Count(ObjectiveView objective, TextBlock title, bool compact)
    {
        var figure = Pose.Column(
            compact ? 6 : 12,
            new Snug { Child = Pose.Text(objective.Now, compact ? "title" : "xl"), HorizontalAlignment = HorizontalAlignment.Left }
        );
        if (objective.Progress is { } part)
            figure.Children.Add(
                new FillBar
                {
                    FillAmount = part,
                    Fill = part >= 1 ? Paint.Pos : Paint.ClubLine,
                    Height = 8,
                }
            );
        figure[DockPanel.DockProperty] = Dock.Bottom;
        return new SnugBlock
        {
            Child = new DockPanel { VerticalSpacing = 8, Children = { figure, Pose.Column(2, title, objective.Deadline()) } },
        };
    }
}
