/*
 * Shows the manager's career in four tabs under a row with a button for all careers. Draw hands
 * the names from Views to the tab bar, and picking a tab draws the matching entry; the chosen
 * index in view is the page's own state, while the figures come from Profile. The first tab,
 * Seasons, joins the career's seasons with the league places of the clubs and sets the table, and
 * if there is enough to show the graph from Course, beside the club card and the totals of this
 * season.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The user's career: season by season, with his trophies, his records and his place among the managers of the world.</summary>
[Screen(Constants.MANAGER_STATS_SCREEN)]
public sealed class ManagerStatsScreen : GamePage
{
    /// <summary>
    /// The order here is the order of the tabs, and view is an index into it, so names and drawing
    /// functions have to stay paired.
    /// </summary>
    private static readonly (TextKey Name, Func<bool, Control> Draw)[] Views =
    [
        ("stats", Seasons),
        ("trophies", compact => new TrophyCabinet(WonTrophy.Of(Profile.WonTrophies), compact)),
        ("records", compact => new RecordsView(Profile, compact)),
        ("hall-of-fame", compact => new HallOfFameView(compact)),
    ];

    /// <summary>
    /// Kept outside Draw, so that the same tab is open after a redraw; it starts at 0, the seasons.
    /// </summary>
    private int view;

    /// <summary>
    /// Looked up anew at each use, so no profile is held on to when the game's profile is replaced.
    /// </summary>
    private static ManagedClubProfile Profile => Game.GetInstance().ManagedClubProfile;

    protected override Control Draw(bool compact)
    {
        var content = new Decorator();
        // The callback stores the index in view and draws that entry in one expression.
        var views = Pose.Views(content, Views.Select(each => Translation.GetText(each.Name)), view, at => Views[view = at].Draw(compact))
            .Id("NavBar");
        views.Classes.Add("segments");
        views.HorizontalAlignment = HorizontalAlignment.Left;
        var careers = new Button
        {
            Classes = { "quiet" },
            Content = Translation.GetText("all-careers"),
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("AllCareersBtn");
        careers.OnPress(() => Hub.Look(UserProfileModal.Open));
        var head = new DockPanel { [DockPanel.DockProperty] = Dock.Top, Children = { careers, views } };
        return new DockPanel { VerticalSpacing = FrameSizes.Of(compact).Gap, Children = { head, content } };
    }

    private static Grid Seasons(bool compact)
    {
        double gap = FrameSizes.Of(compact).Gap;
        // Collects the final places of the clubs in his career, keyed by club and season. OfType
        // drops clubs for which no data is found. ToDictionary throws on a repeated key, so
        // PastSeason.OfClub must give one place per season and club.
        var places = Profile
            .CareerHistory.Keys.Select(club => Game.clubData((short)club))
            .OfType<Club>()
            .SelectMany(PastSeason.OfClub)
            .ToDictionary(place => (place.Club, place.Season), place => place.Place);
        // The current season has no final table, so the place of today is shown.
        foreach (short club in Profile.CareerHistory.Keys)
            if (LeagueList.GetPlayedPosition(club) is > 0 and var now)
                places[(club, ManagedTeamProfile.CurrentSeasonID)] = now;
        // Each season is copied with its place filled in. One without an entry gets null rather
        // than 0, which would read as a real place.
        List<CareerSeason> seasons =
        [
            .. CareerSeason
                .Of(Profile)
                .Select(season =>
                    season with
                    {
                        Place = places.TryGetValue(((short)season.Team.Id, season.Season), out int place) ? place : null,
                    }
                ),
        ];
        Control table = new Border { Classes = { "panel" }, Child = CareerSeason.Table(seasons, compact) };
        // A line needs two points. With two seasons, one of them without a match, the count is 1
        // and the table stands alone; with two played seasons table and graph share the height
        // equally.
        if (seasons.Count(season => season.Results.GamesPlayed > 0) > 1)
            table = new Grid
            {
                RowDefinitions = new RowDefinitions("*,*"),
                RowSpacing = gap,
                Children = { table, Course(seasons) },
            };
        // Set after the possible wrapping, so that the column lands on whichever control goes into
        // the outer grid.
        Grid.SetColumn(table, 1);
        // The club card docks itself at the top, and the last child fills the rest, so their order
        // matters.
        var side = new DockPanel { VerticalSpacing = gap, Children = { ClubCard(compact), ThisSeason(compact) } };
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "332,*" : "480,*"),
            ColumnSpacing = gap,
            Children = { side, table },
        };
    }

    /// <summary>A graph of the share of matches that the user has won each season.</summary>
    private static Border Course(IEnumerable<CareerSeason> seasons)
    {
        // Turns the table's order round, so its last row becomes the leftmost point. As the
        // parameter is an IEnumerable, this Reverse yields a new sequence; on a variable typed as
        // List, Reverse would turn the caller's list itself round. Seasons without a match are
        // dropped before numbering, so three played ones stand at 0, 1 and 2 without a gap.
        var played = seasons.Reverse().Where(season => season.Results.GamesPlayed > 0).ToList();
        var graph = new LineGraph
        {
            WriteValue = value => Written.Percent((int)Math.Round(value)),
            Labels = [.. played.Index().Select(season => ((double)season.Index, season.Item.Season))],
            HasDots = true,
        };
        // The scale is fixed at 0 to 100 instead of fitted to the values, so small differences
        // between seasons do not look large.
        graph.Show(
            [GraphLine.Of(Translation.GetText("win-percent-header"), played.Select(season => (double)season.Results.WinPercentage))],
            new AxisScale(0, 100).WithFoot()
        );
        var panel = Pose.Filled(Translation.GetText("wins-by-season"), graph);
        // Row 1 is the lower half of the grid that Seasons builds around the table and this panel.
        Grid.SetRow(panel, 1);
        return panel;
    }

    /// <summary>The user's club, or his last one.</summary>
    private static Border ClubCard(bool compact)
    {
        // Requires that the user has had a club; without one this throws.
        var club = Game.LastUserClub!.Club;
        double badge = compact ? 72 : 128;
        var stars = new StarRow { Size = compact ? 14 : 18 };
        // The helpers write their rating into the row that they are given, so the rows have to
        // exist first.
        Helpers.calculateStarRating(stars, club);
        var money = new StarRow { Size = compact ? 14 : 18 };
        Helpers.calculateFiananceStarRating(money, club.ID);
        var judged = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("Auto,Auto"),
            RowDefinitions = new RowDefinitions("Auto,Auto"),
            ColumnSpacing = 8,
            RowSpacing = 4,
            Children =
            {
                Pose.Text(Translation.GetText("team-strength"), "small", "t2"),
                Pose.Text(Translation.GetText("finances"), "small", "t2"),
                stars,
                money,
            },
        };
        // Reaches the label for finances by its position among the children, so a control added
        // before it would shift the rows. The label for strength and the stars keep the default
        // row 0.
        Grid.SetRow(judged.Children[1], 1);
        Grid.SetRow(money, 1);
        Grid.SetColumn(stars, 1);
        Grid.SetColumn(money, 1);
        var country = Pose.Row(
            8,
            new Picture(new FlagRecipe(CountryData.GetCode(club.AssociationID)), 21, 14) { VerticalAlignment = VerticalAlignment.Center },
            Pose.Text(LeagueData.GetName(club.LeagueID), "small", "clubOn", "name")
        );
        var words = Pose.Column(
            compact ? 3 : 8,
            Pose.Text(club.Name, compact ? "heading" : "title", "clubOn", "name"),
            country,
            new Border
            {
                Background = Paint.OverScene,
                CornerRadius = new CornerRadius(4),
                Padding = new Thickness(10, 6),
                HorizontalAlignment = HorizontalAlignment.Left,
                Child = judged,
            }
        );
        words.VerticalAlignment = VerticalAlignment.Center;
        return new Border
        {
            Height = compact ? 136 : 220,
            CornerRadius = new CornerRadius(6),
            ClipToBounds = true,
            [DockPanel.DockProperty] = Dock.Top,
            Child = new Panel
            {
                Children =
                {
                    new PitchLines
                    {
                        Ground = Paint.Club,
                        Stripes = 7,
                        StripeStrength = .05,
                        LineStrength = .2,
                        Box = 0,
                    },
                    new DockPanel
                    {
                        HorizontalSpacing = compact ? 14 : 24,
                        Margin = new Thickness(compact ? 14 : 24, 0),
                        Children =
                        {
                            new Picture(new BadgeRecipe(Looks.Club(club.ID)), badge) { VerticalAlignment = VerticalAlignment.Center },
                            words,
                        },
                    },
                },
            },
        };
    }

    private static ResultsPanel ThisSeason(bool compact)
    {
        // Without a history for the current season, for example when he has no club, an empty one
        // stands in, so that the panel can still be drawn.
        var season = Profile.GetCurrentSeasonHistory() ?? new SeasonHistory();
        // The matches come from the season's history, but the trophies are counted separately, for
        // the current club and the current season.
        var totals = new CareerTotals(
            season.GamesPlayed,
            season.Wins,
            season.Draws,
            season.Loses,
            Profile.GetSeasonTrophyCount(Profile.CurrentClubID, ManagedTeamProfile.CurrentSeasonID)
        );
        // The rating and the name of the badge are handed to the results panel as one control, to
        // be shown with the totals.
        var standing = new DockPanel
        {
            HorizontalSpacing = 14,
            Children =
            {
                new RatingHexagon { Rating = (float)Profile.ManagerRating, Size = compact ? 40 : 56 },
                new StackPanel
                {
                    VerticalAlignment = VerticalAlignment.Center,
                    Children =
                    {
                        Pose.Text(UserManagerReputation.GetCurrentBadgeName(), compact ? "bold" : "sub"),
                        Pose.Text(Translation.GetText("manager-rating"), "small", "t2"),
                    },
                },
            },
        };
        return new ResultsPanel(
            Translation.GetText("season-name", ("Season", ManagedTeamProfile.CurrentSeasonID)),
            totals,
            compact,
            standing
        );
    }
}
