using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What the board asks for, and how far the club has come.</summary>
public sealed class ObjectivesPanel : Border
{
    public ObjectivesPanel(ManagedSeason season, bool compact)
    {
        Classes.Add("panel");
        Padding = new Thickness(compact ? 12 : 16, compact ? 10 : 14);
        var hope = Pose.Text(ClubAmbition.GetExpectedLeagueObjective(season.Club.League.NumTeams, season.User.expectedLeaguePos), "small", "t2", "name");
        DockPanel.SetDock(hope, Dock.Right);
        var list = new Grid { Children = { new DockPanel { Children = { hope, Pose.Text(Translation.GetText("objectives"), "panelTitle") } } } };
        list.RowDefinitions.Add(new RowDefinition(GridLength.Auto));
        foreach (var objective in season.Objectives)
        {
            var row = Row(objective, compact);
            Grid.SetRow(row, list.RowDefinitions.Count);
            list.RowDefinitions.Add(new RowDefinition(1, GridUnitType.Star));
            list.Children.Add(row);
        }
        Child = list;
    }

    private static StackPanel Row(ObjectiveView objective, bool compact)
    {
        var now = Pose.Text(objective.Now is "" or "-" ? Columns.Missing : objective.Now, compact ? "bold" : "sub");
        now.Margin = new Thickness(12, 0, 0, 0);
        DockPanel.SetDock(now, Dock.Right);
        var title = Pose.Text(objective.Title, compact ? "small" : "bold", "wrap");
        title.MaxLines = 2;
        var row = Pose.Column(compact ? 4 : 6, new DockPanel { Children = { now, title } });
        if (objective.Progress is { } part)
            row.Children.Add(new FillBar { FillAmount = part, Fill = part >= 1 ? Paint.Pos : Paint.ClubLine });
        row.Children.Add(Pose.Text(objective.IsLong ? $"Until summer {objective.EndYear}" : "This season", "caption"));
        row.VerticalAlignment = VerticalAlignment.Center;
        return row;
    }
}
