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

    public ClubResults(IEnumerable<FoundTeam> teams)
    {
        Classes.Add("panel");
        var table = new Table<FoundTeam>(Shown) { Items = [.. teams], IsDense = true };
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
}
