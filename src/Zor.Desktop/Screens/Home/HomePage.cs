using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The home page of the user's club: its next match, his tasks, the league table, and the board's trust in him.</summary>
[Screen(Constants.CLUB_OVERVIEW_SCREEN)]
public sealed class HomePage : GamePage
{
    private const double LeastBuildings = 120,
        Roomy = 660;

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
        double least = compact ? 308 : 456;
        var spotlight = new SpotlightPanel(Hub, compact) { Height = compact ? 76 : 126, [Grid.RowProperty] = 2 };
        // In a high window the picture of the match takes the extra height, rather than the sky over the buildings.
        var left = new Grid
        {
            RowDefinitions =
            {
                new RowDefinition(1, GridUnitType.Star) { MinHeight = least },
                new RowDefinition(100, GridUnitType.Star) { MaxHeight = compact ? 184 : 272 },
                new RowDefinition(GridLength.Auto),
            },
            RowSpacing = gap,
            Children =
            {
                next,
                new FacilitiesPanel(Hub, compact) { [Grid.RowProperty] = 1 },
                spotlight,
            },
        };
        // In a small window with a new user's guide there is no room for the spotlight.
        double all = least + spotlight.Height + LeastBuildings + 2 * gap;
        left.SizeChanged += (_, size) => spotlight.IsVisible = size.NewSize.Height >= all;

        // The tasks get the height that they need, and the league table the rest, with at least the user's club and its neighbours.
        var right = new Grid
        {
            RowDefinitions =
            {
                new RowDefinition(100, GridUnitType.Star) { MaxHeight = TasklistPanel.HeightOf(tasks.Count, hasRoom: false, compact) },
                new RowDefinition(1, GridUnitType.Star) { MinHeight = HomeTablePanel.LeastHeight(compact) },
                new RowDefinition(GridLength.Auto),
                new RowDefinition(GridLength.Auto),
            },
            RowSpacing = gap,
            Children =
            {
                new TasklistPanel(Hub, tasks, compact),
                Table(club, compact),
                new BoardPanel(Hub, compact) { [Grid.RowProperty] = 2 },
                new ManagerStrip(Hub, compact) { [Grid.RowProperty] = 3 },
            },
            [Grid.ColumnProperty] = 1,
        };
        right.SizeChanged += (_, size) =>
            right.RowDefinitions[0].MaxHeight = TasklistPanel.HeightOf(tasks.Count, hasRoom: size.NewSize.Height > Roomy, compact);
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

    /// <summary>A league table with as many rows as fit its place.</summary>
    private static Decorator Table(short club, bool compact)
    {
        var place = new Decorator { [Grid.RowProperty] = 1 };
        if (Helpers.GetLeagueFromSeason(Club.GetLeagueDataId(club)) is { } league)
            place.SizeChanged += (_, size) =>
                Hub.Look(() => place.Child = new HomeTablePanel(Hub, league, club, size.NewSize.Height, compact));
        return place;
    }
}
