using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>How far the board trusts the user, and its most urgent objective.</summary>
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
        var lines = new StackPanel
        {
            Spacing = compact ? 6 : 10,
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
        if (profile.CurrentClubConfidence.BoardHighlights is [.., var latest])
            lines.Children.Add(ConfidencePanel.Reason(profile.CurrentClubConfidence, latest).Id("Reason"));
        if (ClubSacking.DayOfDecision is { } day)
            lines.Children.Add(
                new TextBlock
                {
                    Classes = { "small", "neg", "wrap" },
                    Text = Translation.GetText("job-in-danger", ("Date", TimeDateHelpers.Write(day, "d MMMM"))),
                }
            );
        var urgent = profile
            .AllObjectives.Where(objective => !objective.Completed && !objective.Failed)
            .MinBy(objective => objective.EndSeasonID);
        lines.Children.Add(urgent == null ? Pose.Label(Translation.GetText("no-objectives-yet"), "t2") : Row(new ObjectiveView(urgent)));
        Child = lines;
    }

    private static DockPanel Row(ObjectiveView objective)
    {
        var now = new TextBlock
        {
            Classes = { "bold" },
            Text = objective.Now,
            Margin = new Thickness(12, 0, 0, 0),
            [DockPanel.DockProperty] = Dock.Right,
        };
        var row = new DockPanel { Children = { now, Pose.Label(objective.Title, "t2") } };
        ToolTip.SetTip(row, objective.Title);
        return row;
    }
}
