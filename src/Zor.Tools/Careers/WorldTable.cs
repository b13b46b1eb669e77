using System.Globalization;
using Spectre.Console;
using Zor.World;

namespace Zor.Tools;

/// <summary>The figures by which a world is believed, year by year beside where they should lie.</summary>
public static class WorldTable
{
    public static void Print(WorldFigures figures)
    {
        var years = figures.Years.ToList();
        var table = new Table { Border = TableBorder.Simple };
        table.AddColumn("the world");
        foreach (string head in years.Select(year => year.ToString(CultureInfo.InvariantCulture)).Prepend("wanted"))
            table.AddColumn(new TableColumn(head) { Alignment = Justify.Right });
        foreach (var figure in WorldFigure.All)
        {
            var cells = years.ConvertAll(year => figures.Of(figure, year) is { } value ? figure.Text(value) : "");
            if (cells.Exists(cell => cell != ""))
                table.AddRow([figure.Name, $"{figure.Text(figure.Least)}–{figure.Text(figure.Most)}", .. cells]);
        }
        FootballTable.Print(table);
    }
}
