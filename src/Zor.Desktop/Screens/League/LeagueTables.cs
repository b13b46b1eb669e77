using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Other views of the league table: home and away records, form, and attendance.</summary>
public static class LeagueTables
{
    private static readonly Column<LeagueRow> Place = Columns.Of<LeagueRow, PlaceCell>(
        "Place",
        "table-place",
        64,
        (cell, row) => cell.Show(row.Standing),
        0,
        row => row.Standing.Place,
        HorizontalAlignment.Left,
        isFixed: true
    );
    private static readonly Column<LeagueRow> Club = Columns.Of<LeagueRow, ClubCell>(
        "Club",
        "Squad-Club",
        200,
        (cell, row) => cell.Show(row.Standing.Club),
        0,
        row => row.Standing.Club.Name,
        HorizontalAlignment.Left,
        make: () => new ClubCell { BadgeSize = 30, IsBold = true }
    );

    public static Table<LeagueRow> HomeAway() =>
        new([
            Place,
            Club,
            Number("Played", "p", 44, row => row.Standing.Played, 1, "t2"),
            Number("Won", "table-won", 36, row => row.Standing.Won, 1),
            Number("Drawn", "table-drawn", 40, row => row.Standing.Drawn, 1),
            Number("Lost", "table-lost", 36, row => row.Standing.Lost, 1),
            Number("For", "table-for", 36, row => row.Standing.For, 3, "t2"),
            Number("Against", "table-against", 50, row => row.Standing.Against, 3, "t2"),
            Columns.Figure<LeagueRow>("Difference", "table-difference", 40, row => row.Standing.Difference, Cultures.Signed),
            Number("Points", "table-points", 44, row => row.Standing.Points, 0, "points"),
            Number("HomeWon", "home-won", 64, row => row.Record?.HomeWins, 0),
            Number("HomeDrawn", "table-drawn", 44, row => row.Record?.HomeDraws, 0),
            Number("HomeLost", "table-lost", 40, row => row.Record?.HomeLosses, 0),
            Number("HomeFor", "table-for", 36, row => row.Record?.HomeGoalsFor, 2, "t2"),
            Number("HomeAgainst", "table-against", 50, row => row.Record?.HomeGoalsAgainst, 2, "t2"),
            Number("AwayWon", "away-won", 64, row => row.Record?.AwayWins, 0),
            Number("AwayDrawn", "table-drawn", 44, row => row.Record?.AwayDraws, 0),
            Number("AwayLost", "table-lost", 40, row => row.Record?.AwayLosses, 0),
            Number("AwayFor", "table-for", 36, row => row.Record?.AwayGoalsFor, 2, "t2"),
            Number("AwayAgainst", "table-against", 50, row => row.Record?.AwayGoalsAgainst, 2, "t2"),
        ]);

    public static Table<LeagueRow> Form() =>
        new([
            Place,
            Club,
            Columns.Of<LeagueRow, FormStrip>(
                "Form",
                "table-form",
                170,
                (cell, row) => cell.Form = row.Standing.Form,
                0,
                align: HorizontalAlignment.Left,
                isFixed: true,
                make: () => new FormStrip { Size = 24 }
            ),
            Number("FormPoints", "points-from-last-games", 120, row => row.FormPoints, 0, "points"),
        ]);

    public static Table<LeagueRow> Attendance() =>
        new([
            Place,
            Club,
            Number("Average", "attendance-average", 100, row => row.Record?.AttendanceAverage, 0, "points"),
            Number("Total", "attendance-total", 100, row => row.Record is { HomeGames: > 0 } record ? record.AttendanceTotal : null, 0),
            Number("Capacity", "facilities-capacity", 100, row => row.Capacity, 0, "t2"),
        ]);

    private static Column<LeagueRow> Number(
        string id,
        TextKey heading,
        double width,
        Func<LeagueRow, double?> number,
        int priority,
        string look = ""
    ) => Columns.Number(id, heading, width, number, priority, "N0", look);
}
