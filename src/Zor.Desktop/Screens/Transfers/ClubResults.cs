using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Clubs and national teams that a search has found. A press opens the team.</summary>
public sealed class ClubResults : Border
{
    private static readonly IReadOnlyList<Column<FoundTeam>> Shown =
    [
        Columns.Of<FoundTeam, Picture>(
            "Country",
            "Squad-Nat",
            32,
            (flag, team) => flag.Recipe = new FlagRecipe(team.Country),
            1,
            team => team.Country,
            make: () => new Picture { Width = 21, Height = 14 }
        ),
        Columns.Of<FoundTeam, ClubCell>(
            "Club",
            "Squad-Club",
            150,
            (cell, team) => cell.Show(team.Look),
            0,
            team => team.Look.Name,
            HorizontalAlignment.Left
        ),
        Columns.Text<FoundTeam>("League", "league", 110, team => team.League, 2, look: "t2"),
        Columns.Of<FoundTeam, StarRow>(
            "Strength",
            "team-strength",
            84,
            (stars, team) =>
            {
                stars.Size = 14;
                Helpers.CalculateStarRating(stars, team.Strength);
            },
            1,
            team => team.Strength
        ) with
        {
            StartsHigh = true,
        },
    ];

    /// <summary>The league stands below the name.</summary>
    private static readonly IReadOnlyList<Column<FoundTeam>> Narrow =
    [
        .. Shown
            .Where(column => column.Id != "League")
            .Select(column =>
                column.Id == "Club"
                    ? column with
                    {
                        Make = () => new TeamCell(),
                        Fill = (cell, team) => ((TeamCell)cell).Show(team),
                        Aside = ("league", team => team.League),
                    }
                    : column
            ),
    ];

    /// <param name="isNarrow">In a column beside the players.</param>
    public ClubResults(IEnumerable<FoundTeam> teams, bool isNarrow = false)
    {
        Classes.Add("panel");
        var table = new Table<FoundTeam>(isNarrow ? Narrow : Shown) { Items = [.. teams], IsDense = !isNarrow };
        if (isNarrow)
            table.RowHeights = (48, 48);
        table.NoData.Title = Translation.GetText("gn-No-Results");
        table.OnRowPress<FoundTeam>(team => UI.Current?.OpenClub(team.Look.Id));
        Child = new DockPanel
        {
            Children =
            {
                new TextBlock
                {
                    Classes = { "panelTitle" },
                    Text = Translation.GetText("clubs"),
                    Margin = new Thickness(16, 14, 16, 4),
                    [DockPanel.DockProperty] = Dock.Top,
                },
                table,
            },
        };
    }

    private sealed class TeamCell : DockPanel
    {
        private readonly Picture badge = new()
        {
            Width = 30,
            Height = 30,
            VerticalAlignment = VerticalAlignment.Center,
        };
        private readonly TextBlock name = new() { Classes = { "bold", "name" } },
            league = new() { Classes = { "small", "t2", "name" } };

        public TeamCell()
        {
            HorizontalSpacing = 10;
            var words = Pose.Column(0, name, league);
            words.VerticalAlignment = VerticalAlignment.Center;
            Children.AddRange([badge, words]);
        }

        public void Show(FoundTeam team) => (badge.Recipe, name.Text, league.Text) = (team.Look.Badge, team.Look.Name, team.League);
    }
}
