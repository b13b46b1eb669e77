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
            new Snug
            {
                Child = Pose.Text(
                    objective.People is var (found, wanted)
                        ? Translation.GetText(
                            "number-of-number",
                            ("Number", found.ToString(AppState.Culture)),
                            ("Total", wanted.ToString(AppState.Culture))
                        )
                        : objective.Now,
                    compact ? "title" : "xl"
                ),
                HorizontalAlignment = HorizontalAlignment.Left,
            }
        );
        if (objective.People is { } people)
            figure.Children.Add(
                new Snug { Child = Places(people.Found, people.Wanted, compact), HorizontalAlignment = HorizontalAlignment.Left }
            );
        else if (objective.Progress is { } part)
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

    /// <summary>A place for each player that the board wants. Those that the club already has are in its colour.</summary>
    private static StackPanel Places(int found, int wanted, bool compact)
    {
        double size = compact ? 40 : 64;
        return Pose.Row(
            compact ? 6 : 10,
            [
                .. Enumerable
                    .Range(0, wanted)
                    .Select(place => new Border
                    {
                        Width = size,
                        Height = size,
                        CornerRadius = new CornerRadius(6),
                        ClipToBounds = true,
                        Background = place < found ? Paint.Club : Paint.Raise,
                        Child = new Picture(new PlaceholderRecipe(PlaceholderKind.Person), size) { Opacity = place < found ? 1 : .4 },
                    }),
            ]
        );
    }
}
