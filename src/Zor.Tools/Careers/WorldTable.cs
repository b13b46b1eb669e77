using System.Globalization;
using Spectre.Console;
using Zor.World;

namespace Zor.Tools;

/// <summary>Prints figures that show whether a world is realistic, year by year, with the range in which they should be.</summary>
public static class WorldTable
{
    private const int MostColumns = 12;

    /// <summary>Prints the table. For a long career it has the averages of several years.</summary>
    public static void Print(WorldFigures figures)
    {
        var years = figures.Years.ToList();
        var columns = years.Chunk(years.Count > MostColumns ? WorldFigures.SeasonsTogether : 1).ToList();
        var table = new Table { Border = TableBorder.Simple };
        table.AddColumn("the world");
        foreach (string head in columns.Select(column => column[0].ToString(CultureInfo.InvariantCulture)).Prepend("wanted"))
            table.AddColumn(new TableColumn(head) { Alignment = Justify.Right });
        foreach (var figure in WorldFigure.All)
        {
            var cells = columns.ConvertAll(column =>
                column.Select(year => figures.Of(figure, year)).Average() is { } value ? figure.Text(value) : ""
            );
            if (cells.Exists(cell => cell != ""))
                table.AddRow([figure.Name, $"{figure.Text(figure.Least)}–{figure.Text(figure.Most)}", .. cells]);
        }
        FootballTable.Print(table);
    }
}
