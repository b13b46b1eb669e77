using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What the board asks for, and how far the club has come.</summary>
public sealed class ObjectivesPanel : Border
{
    public ObjectivesPanel(string title, IEnumerable<ObjectiveView> objectives, bool compact, string hope = "")
    {
        Node.SetId(this, "Objectives");
        Classes.Add("panel");
        Padding = new Thickness(compact ? 12 : 16, compact ? 10 : 14);
        var list = new Grid
        {
            Children = { new DockPanel { Children = { Pose.Text(hope, "small", "t2", "name"), Pose.Text(title, "panelTitle", "name") } } },
        };
        DockPanel.SetDock(((DockPanel)list.Children[0]).Children[0], Dock.Right);
        list.RowDefinitions.Add(new RowDefinition(GridLength.Auto));
        foreach (var objective in objectives)
        {
            var row = Row(objective, compact);
            Grid.SetRow(row, list.RowDefinitions.Count);
            list.RowDefinitions.Add(new RowDefinition(1, GridUnitType.Star));
            list.Children.Add(row);
        }
        Child = new SnugBlock { Child = list };
    }

    private static StackPanel Row(ObjectiveView objective, bool compact)
    {
        var now = Pose.Text(objective.Now, compact ? "bold" : "sub");
        now.Margin = new Thickness(12, 0, 0, 0);
        DockPanel.SetDock(now, Dock.Right);
        var title = Pose.Text(objective.Title, compact ? "small" : "bold", "wrap");
        title.MaxLines = 2;
        var row = Pose.Column(compact ? 4 : 6, new DockPanel { Children = { now, title } });
        if (objective.Progress is { } part)
            row.Children.Add(new FillBar { FillAmount = part, Fill = part >= 1 ? Paint.Pos : Paint.ClubLine });
        row.Children.Add(objective.Deadline());
        row.VerticalAlignment = VerticalAlignment.Center;
        return row;
    }
}
