using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A league table. Where there is little room, only the place, the club and its points are shown.</summary>
/// <param name="areCountries">Whether the table is about countries, which changes its heading.</param>
public class StandingsTable(bool areCountries = false) : Table<StandingView>(areCountries ? OfCountries : Standings)
{
    private static readonly IReadOnlyList<Column<StandingView>> Standings =
    [
        Columns.Of<StandingView, PlaceCell>(
            "Place",
            "table-place",
            64,
            (cell, row) => cell.Show(row),
            0,
            row => row.Place,
            HorizontalAlignment.Left,
            isFixed: true
        ),
        Columns.Of<StandingView, ClubCell>(
            "Club",
            "Squad-Club",
            200,
            (cell, row) => cell.Show(row.Club),
            0,
            row => row.Club.Name,
            HorizontalAlignment.Left,
            make: () => new ClubCell { BadgeSize = 30, IsBold = true }
        ),
        Columns.Number<StandingView>("Played", "p", 44, row => row.Played, 1, look: "t2"),
        Columns.Number<StandingView>("Won", "table-won", 36, row => row.Won, 3),
        Columns.Number<StandingView>("Drawn", "table-drawn", 40, row => row.Drawn, 3),
        Columns.Number<StandingView>("Lost", "table-lost", 36, row => row.Lost, 3),
        Columns.Number<StandingView>("For", "table-for", 36, row => row.For, 4, look: "t2"),
        Columns.Number<StandingView>("Against", "table-against", 50, row => row.Against, 4, look: "t2"),
        Columns.Figure<StandingView>("Difference", "table-difference", 40, row => row.Difference, Cultures.Signed),
        Columns.Number<StandingView>("Points", "table-points", 44, row => row.Points, 0, look: "points"),
        Columns.Of<StandingView, FormStrip>(
            "Form",
            "table-form",
            140,
            (cell, row) => cell.Form = row.Form,
            2,
            align: HorizontalAlignment.Left,
            isFixed: true,
            make: () => new FormStrip { Size = 20 }
        ),
    ];

    /// <summary>The columns for the table of an earlier season. Of old tables, only the order may be known.</summary>
    public static IReadOnlyList<Column<StandingView>> OfPast(bool hasFigures) =>
        [.. Standings.Where(column => column.Id != "Form" && (hasFigures || column.Id is "Place" or "Club"))];

    private static readonly IReadOnlyList<Column<StandingView>> OfCountries =
    [
        .. Standings.Select(column => column.Id == "Club" ? column with { Heading = "country" } : column),
    ];
}
