using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>What the country hopes for, how far its board and its fans trust the user, and what has moved the board last.</summary>
public sealed class CountryTrust : Border
{
    /// <param name="isAtHome">Whether the panel is on the national team's home page, where it links to the board's page.</param>
    public CountryTrust(InternationalTeam team, bool isAtHome, bool compact)
    {
        Node.SetId(this, "Trust");
        Classes.Add("panel");
        var more = new Button
        {
            Classes = { "quiet", "small" },
            Content = Translation.GetText("board"),
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("BoardBtn");
        UI.GetInstance().Link(more, Constants.INTERNATIONAL_MANAGER_SCREEN);
        more.IsVisible = isAtHome;
        var title = Pose.Text(isAtHome ? NationTexts.ExpectationOf(team) : Translation.GetText("approval-ratings"), "panelTitle", "wrap");
        title.VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center;
        var judges = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,*"),
            ColumnSpacing = compact ? 16 : 24,
            Children = { Judge("board", team.Manager?.BoardConfidence ?? 0, 0), Judge("fans", team.FanConfidence, 1) },
        };
        var content = Pose.Column(compact ? 8 : 12, new DockPanel { HorizontalSpacing = 12, Children = { more, title } }, judges);
        foreach (var change in team.Manager?.TrustChanges.Take(isAtHome ? 1 : int.MaxValue) ?? [])
            if (NationTexts.ReasonOf(change, team) is { } reason)
                content.Children.Add(Reason(change.Amount, reason));
        // One early exit can cost the post, however much the board trusts him now.
        if (team.TournamentAhead != null)
            content.Children.Add(Pose.Text(Translation.GetText("int-management-explanation-2"), "small", "t2", "wrap"));
        Child = content;
        Child.Margin = new Thickness(16, compact ? 8 : 12, compact ? 8 : 12, compact ? 12 : 16);
    }

    private static DockPanel Reason(int amount, string reason)
    {
        var sign = Pose.Text(
            Written.Percent(amount, "+0;-0;0"),
            "small",
            "bold",
            amount > 0 ? "pos"
                : amount < 0 ? "neg"
                : "t2"
        );
        DockPanel.SetDock(sign, Dock.Left);
        return new DockPanel { HorizontalSpacing = 8, Children = { sign, Pose.Text(reason, "small", "t2", "wrap") } };
    }

    private static StackPanel Judge(TextKey who, int trust, int column)
    {
        var number = Pose.Text(Written.Percent(trust), "bold");
        DockPanel.SetDock(number, Dock.Right);
        var judge = Pose.Column(
            6,
            new DockPanel { Children = { number, Pose.Text(Translation.GetText(who), "t2") } },
            new FillBar
            {
                FillAmount = trust / 100.0,
                Fill = ConfidencePanel.Colour(trust),
                Height = 8,
            }
        );
        Grid.SetColumn(judge, column);
        return judge;
    }
}
