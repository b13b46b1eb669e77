using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>How far the board trusts the user, and what it asks of him.</summary>
public sealed class BoardPanel : Border
{
    public BoardPanel(UI hub, bool compact)
    {
        Classes.Add("panel");
        Padding = new Thickness(compact ? 12 : 16, compact ? 10 : 14);
        var profile = Game.GetInstance().ManagedClubProfile;
        profile.UpdateCurrentObjectiveProgress();
        int trust = profile.CurrentClubConfidence.BoardConfidence;
        var more = new Button
        {
            Classes = { "quiet", "small" },
            Content = Translation.GetText("board"),
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("BoardBtn");
        hub.Link(more, Constants.BOARD_SCREEN, hides: true);
        var head = new StackPanel
        {
            Spacing = compact ? 6 : 10,
            [DockPanel.DockProperty] = Dock.Top,
            Children =
            {
                new DockPanel
                {
                    Children =
                    {
                        more,
                        new TextBlock
                        {
                            Classes = { "bold" },
                            Text = Written.Percent(trust),
                            VerticalAlignment = VerticalAlignment.Center,
                            [DockPanel.DockProperty] = Dock.Right,
                        },
                        new TextBlock
                        {
                            Classes = { "panelTitle", "name" },
                            Text = Translation.GetText("board-confidence"),
                            VerticalAlignment = VerticalAlignment.Center,
                        },
                    },
                },
                new FillBar
                {
                    FillAmount = trust / 100.0,
                    Fill = ConfidencePanel.Colour(trust),
                    Height = 8,
                },
            },
        };
        if (ClubSacking.IsUserInDanger)
            head.Children.Add(
                new TextBlock
                {
                    Classes = { "small", "neg", "wrap" },
                    Text = Translation.GetText(
                        "job-in-danger",
                        (
                            "Date",
                            TimeDateHelpers.Write(TimeDateHelpers.GetStartOfMonth(Game.GetInstance().CurrentDate).AddMonths(1), "d MMMM")
                        )
                    ),
                }
            );
        var objectives = profile
            .AllObjectives.Where(objective => !objective.Completed && !objective.Failed)
            .Take(compact ? 3 : 4)
            .Select(objective => new ObjectiveView(objective))
            .ToList();
        var list = new FittingLines { Margin = new Thickness(0, 8, 0, 0) };
        foreach (var objective in objectives)
        {
            // The board may ask the same for this season and for the seasons after.
            string title =
                compact && objective.IsLong && objectives.Exists(other => !other.IsLong && other.Title == objective.Title)
                    ? Translation.GetText("objective-until", ("Objective", objective.Title), ("Deadline", objective.LastDay))
                    : objective.Title;
            list.Children.Add(Row(objective, title, compact));
        }
        Child = new DockPanel
        {
            Children =
            {
                head,
                objectives.Count > 0
                    ? list
                    : new EmptyNote { Title = Translation.GetText("no-objectives-yet") },
            },
        };
    }

    private static StackPanel Row(ObjectiveView objective, string title, bool compact)
    {
        var now = new TextBlock
        {
            Classes = { "bold" },
            Text = objective.Now,
            Margin = new Thickness(12, 0, 0, 0),
            [DockPanel.DockProperty] = Dock.Right,
        };
        var row = new StackPanel
        {
            Spacing = compact ? 4 : 6,
            Margin = new Thickness(0, compact ? 0 : 4),
            VerticalAlignment = VerticalAlignment.Center,
            Children = { new DockPanel { Children = { now, Pose.Label(title, "t2") } } },
        };
        ToolTip.SetTip(row, title);
        if (objective.Progress is { } part)
            row.Children.Add(new FillBar { FillAmount = part, Fill = part >= 1 ? Paint.Pos : Paint.ClubLine });
        if (!compact)
            row.Children.Add(objective.Deadline());
        return row;
    }
}
