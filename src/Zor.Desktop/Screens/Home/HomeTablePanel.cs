using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The user's club among its neighbours in the league table.</summary>
public sealed class HomeTablePanel : Border
{
    private const int Fewest = 3;

    /// <param name="room">The height of the whole panel.</param>
    public HomeTablePanel(UI hub, ChosenLeague league, short club, double room, bool compact)
    {
        Debug.Assert(room >= LeastHeight(compact), $"A league table has no room in a height of {room}");
        Classes.Add("panel");
        var table = StandingViews.WithPlaces(StandingViews.Of(league));
        int rows = RowsIn(room, compact);
        double height = Math.Floor((room - HeadHeight(compact)) / rows);
        var list = new StackPanel();
        foreach (var (index, row) in Neighbours(table, club, rows).Index())
            list.Children.Add(Row(row, row.Club.Id == club, index % 2 == 0, height, compact));

        var full = new Button
        {
            Classes = { "quiet", "small" },
            Content = Translation.GetText("full-table"),
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("FullTable");
        hub.Link(full, Constants.LEAGUE_TABLE_SCREEN, hides: true);
        var head = new DockPanel
        {
            Height = HeadHeight(compact),
            Margin = new Thickness(compact ? 12 : 16, 0, 8, 0),
            [DockPanel.DockProperty] = Dock.Top,
            Children =
            {
                full,
                new TextBlock
                {
                    Classes = { "panelTitle", "name" },
                    Text = league.LeagueData.Name,
                    VerticalAlignment = VerticalAlignment.Center,
                },
            },
        };
        Child = new DockPanel { Children = { head, list } };
    }

    /// <summary>The height with the user and a neighbour on either side.</summary>
    public static double LeastHeight(bool compact) => HeadHeight(compact) + Fewest * RowHeight(compact);

    private static int RowsIn(double room, bool compact) =>
        Math.Min(compact ? 7 : 10, (int)((room - HeadHeight(compact)) / RowHeight(compact)));

    private static double RowHeight(bool compact) => compact ? 28 : 40;

    private static double HeadHeight(bool compact) => compact ? 40 : 48;

    /// <summary>Some rows of the table with the club in their middle, unless it stands at an end of the table.</summary>
    public static IEnumerable<StandingView> Neighbours(IReadOnlyList<StandingView> table, short club, int rows)
    {
        int own = Enumerable.Range(0, table.Count).FirstOrDefault(place => table[place].Club.Id == club);
        return table.Skip(Math.Clamp(own - rows / 2, 0, Math.Max(0, table.Count - rows))).Take(rows);
    }

    private static Border Row(StandingView row, bool isOwn, bool isStriped, double height, bool compact)
    {
        double badge = compact ? 22 : 28;
        var line = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "12,28,28,*,32,40,36" : "12,28,40,*,40,48,44"),
            Margin = new Thickness(compact ? 4 : 8, 0, compact ? 12 : 16, 0),
        };
        Add(new ZoneMark { Zone = row.Zone, HorizontalAlignment = HorizontalAlignment.Left }, 0);
        Add(new TextBlock { Classes = { "points" }, Text = row.Place == 0 ? "–" : row.Place.ToString(AppState.Culture) }, 1);
        Add(new Picture(new BadgeRecipe(row.Club), badge) { HorizontalAlignment = HorizontalAlignment.Left }, 2);
        Add(Pose.Label(row.Club.Name, "bold"), 3);
        Number(row.Played.ToString(AppState.Culture), 4, "t2");
        Number(Cultures.Signed(row.Difference), 5, "t2");
        Number(row.Points.ToString(AppState.Culture), 6, "points");
        return new Border
        {
            Height = height,
            Background =
                isOwn ? Paint.ClubWash
                : isStriped ? Paint.Stripe
                : Paint.None,
            Child = line,
        };

        void Number(string text, int column, string look) =>
            Add(
                new TextBlock
                {
                    Classes = { look },
                    Text = text,
                    HorizontalAlignment = HorizontalAlignment.Right,
                },
                column
            );

        void Add(Control cell, int column)
        {
            cell.VerticalAlignment = VerticalAlignment.Center;
            Grid.SetColumn(cell, column);
            line.Children.Add(cell);
        }
    }
}
