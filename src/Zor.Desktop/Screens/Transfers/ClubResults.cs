using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Clubs that a search has found. A press opens the club.</summary>
public sealed class ClubResults : Border
{
    private static readonly IReadOnlyList<Column<Club>> Shown =
    [
        Columns.Of<Club, ClubCell>(
            "Club",
            "Squad-Club",
            200,
            (cell, club) => cell.Show(Looks.Club(club.ID)),
            0,
            club => club.Name,
            Avalonia.Layout.HorizontalAlignment.Left
        ),
        Columns.Text<Club>("League", "league", 110, club => LeagueData.GetName(club.LeagueID), 1, look: "t2"),
    ];

    public ClubResults(IEnumerable<Club> clubs)
    {
        Classes.Add("panel");
        var table = new Table<Club>(Shown) { Items = [.. clubs], IsDense = true };
        table.NoData.Title = Translation.GetText("gn-No-Results");
        table.OnRowPress<Club>(club => UI.Current?.OpenClub(club.ID));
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
