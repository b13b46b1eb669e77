using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Where the user sees what comes next at his club, what waits for him, and how he stands.</summary>
[Screen(Constants.CLUB_OVERVIEW_SCREEN)]
public sealed class HomePage : GamePage
{
    protected override Control Draw(bool compact)
    {
        short club = Game.GetCurrentUserClubID();
        double gap = FrameSizes.Of(compact).Gap;
        TasklistManager.CheckForNewTasks();
        var tasks = TasklistPanel.TasksToShow(Hub.Registry);

        var next = new NextFixturePanel(Hub, club, compact);
        var buildings = new FacilitiesPanel(Hub, compact) { [Grid.RowProperty] = 1 };
        var left = new Grid { RowDefinitions = new RowDefinitions(compact ? "308,*" : "456,*"), RowSpacing = gap, Children = { next, buildings } };

        var right = new Grid { RowSpacing = gap, [Grid.ColumnProperty] = 1 };
        var rows = new List<Control>();
        if (tasks.Count > 0)
            rows.Add(new TasklistPanel(Hub, tasks, compact));
        if (Helpers.GetLeagueFromSeason(Club.GetLeagueDataId(club)) is { } league)
            rows.Add(new HomeTablePanel(Hub, league, club, rows: tasks.Count > 0 ? 3 : compact ? 7 : 10, compact));
        rows.Add(new BoardPanel(Hub, compact));
        right.RowDefinitions = new RowDefinitions(string.Join(',', rows.Select((_, row) => row == 0 ? compact ? "308" : "456" : row == rows.Count - 1 ? "*" : "Auto")));
        foreach (var (row, panel) in rows.Index())
            Grid.SetRow(panel, row);
        right.Children.AddRange(rows);
        return new Grid { ColumnDefinitions = new ColumnDefinitions(compact ? "*,372" : "*,536"), ColumnSpacing = gap, Children = { left, right } };
    }
}
