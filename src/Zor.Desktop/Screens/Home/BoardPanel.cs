using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// How far the board trusts the user, and its most urgent objective; or else what the investor wants of a club that the user has founded.
/// </summary>
public sealed class BoardPanel : Border
{
    public BoardPanel(UI hub, bool compact)
    {
        Classes.Add("panel");
        Padding = new Thickness(compact ? 12 : 16, compact ? 10 : 14);
        var profile = Game.GetInstance().ManagedClubProfile;
        profile.UpdateCurrentObjectiveProgress();
        var more = new Button
        {
            Classes = { "quiet", "small" },
            Content = Translation.GetText("board"),
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("BoardBtn");
        hub.Link(more, Constants.BOARD_SCREEN, hides: true);
        var head = new DockPanel { Children = { more } };
        var lines = new StackPanel { Spacing = compact ? 6 : 10, Children = { head } };
        if (ManagedClubProfile.CanCreateObjectives())
            ShowTrust(profile, head, lines);
        else
            ShowInvestor(profile.CurInvestorObjective, head, lines);
        Child = lines;
    }

    private static void ShowTrust(ManagedClubProfile profile, DockPanel head, StackPanel lines)
    {
        int trust = profile.CurrentClubConfidence.BoardConfidence;
        head.Children.AddRange([
            new TextBlock
            {
                Classes = { "bold" },
                Text = Written.Percent(trust),
                VerticalAlignment = VerticalAlignment.Center,
                [DockPanel.DockProperty] = Dock.Right,
            },
            Pose.Label(Translation.GetText("board-confidence"), "panelTitle"),
        ]);
        lines.Children.Add(
            new FillBar
            {
                FillAmount = trust / 100.0,
                Fill = ConfidencePanel.Colour(trust),
                Height = 8,
            }
        );
        if (profile.CurrentClubConfidence.BoardHighlights is [.., var latest])
            lines.Children.Add(ConfidencePanel.Reason(profile.CurrentClubConfidence, latest).Id("Reason"));
        if (ConfidencePanel.Warning is { } warning)
            lines.Children.Add(warning);
        var urgent = profile
            .AllObjectives.Where(objective => !objective.Completed && !objective.Failed)
            .MinBy(objective => objective.EndSeasonID);
        lines.Children.Add(
            urgent == null ? Pose.Label(Translation.GetText("objectives-next-season"), "t2") : Row(new ObjectiveView(urgent))
        );
    }

    /// <summary>An investor judges nobody; he only pays when he gets what he wants.</summary>
    private static void ShowInvestor(InvestorObjective investor, DockPanel head, StackPanel lines)
    {
        head.Children.Add(
            Pose.Label(investor.Objective == null ? Translation.GetText("no-investor") : investor.InvestorName, "panelTitle")
        );
        if (investor.Objective is not { } objective)
            return;
        var wish = new ObjectiveView(objective);
        lines.Children.Add(Row(wish));
        if (wish.IsReached || wish.IsMissed)
            lines.Children.Add(wish.Deadline());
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
