using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Where the user sees what comes next at his club, what waits for him, and how he stands.</summary>
[Screen(Constants.CLUB_OVERVIEW_SCREEN)]
public sealed class HomePage : GamePage
{
    private const double LeastBuildings = 100;

    protected override Control Draw(bool compact)
    {
        if (Game.CurrentUserClub == null)
            return new OutOfWorkView(compact);
        short club = Game.GetCurrentUserClubID();
        double gap = FrameSizes.Of(compact).Gap;
        WorldNews.DropOldStories();
        TasklistManager.CheckForNewTasks();
        var tasks = TasklistPanel.TasksToShow(Hub.Registry);

        Control next =
            PreSeasonPanel.Of(Hub, compact)
            ?? (
                FixtureListHelpers.GetNextFixtureForTeam(club, GameMode.Club) == null && MLSPlayoffs.Instance.GetNextRoundOf(club) == null
                    ? new SeasonOverPanel(Hub, club, compact)
                    : (Control)new NextFixturePanel(Hub, club, compact)
            );
        if (EditClub.IsPossible)
            next = new Panel { Children = { next, EditClub.Mark(Hub) } };
        double room = compact ? 308 : 456;
        (next.Height, next[DockPanel.DockProperty]) = (room, Dock.Top);
        var spotlight = new SpotlightPanel(Hub, compact) { Height = compact ? 128 : 196, [DockPanel.DockProperty] = Dock.Bottom };
        var left = new DockPanel { VerticalSpacing = gap, Children = { next, spotlight, new FacilitiesPanel(Hub, compact) } };
        // Above a newcomer's guide a small window has room for the buildings alone.
        double all = next.Height + spotlight.Height + LeastBuildings + 2 * gap;
        left.SizeChanged += (_, size) => spotlight.IsVisible = size.NewSize.Height >= all;

        // Beside the next match: what waits, and as much of the table as there is room for, which is the user with his neighbours at least.
        var top = new DockPanel { VerticalSpacing = gap };
        double height = Math.Min(TasklistPanel.HeightOf(tasks.Count, compact), room - gap - HomeTablePanel.LeastHeight(compact));
        room -= height + gap;
        top.Children.Add(new TasklistPanel(Hub, tasks, compact) { Height = height, [DockPanel.DockProperty] = Dock.Top });
        if (Helpers.GetLeagueFromSeason(Club.GetLeagueDataId(club)) is { } league)
            top.Children.Add(new HomeTablePanel(Hub, league, club, room, compact));
        var right = new Grid
        {
            RowDefinitions = new RowDefinitions(compact ? "308,*,Auto" : "456,*,Auto"),
            RowSpacing = gap,
            Children =
            {
                top,
                new BoardPanel(Hub, compact) { [Grid.RowProperty] = 1 },
                new ManagerStrip(Hub, compact) { [Grid.RowProperty] = 2 },
            },
            [Grid.ColumnProperty] = 1,
        };
        var page = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "*,372" : "*,536"),
            ColumnSpacing = gap,
            Children = { left, right },
        };
        return new DockPanel
        {
            VerticalSpacing = gap,
            Children =
            {
                new WorldNewsTicker(Hub) { [DockPanel.DockProperty] = Dock.Bottom },
                page,
            },
        };
    }
}
