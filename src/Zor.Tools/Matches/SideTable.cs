using ME;
using Spectre.Console;

namespace Zor.Tools;

/// <summary>A table of what an instruction changes for the home team, with a column for each value.</summary>
public sealed class SideTable
{
    private readonly Table table = new() { Border = TableBorder.Simple };
    private readonly IReadOnlyList<SideFigure> figures;
    private readonly List<List<string>> rows;

    /// <param name="places">The places of players whose own figures are shown too.</param>
    public SideTable(string instruction, params IReadOnlyList<int> places)
    {
        figures = places.Count == 0 ? SideFigure.All : [.. SideFigure.OfMen(places), .. SideFigure.All];
        rows = [.. figures.Select(figure => new List<string> { figure.Name })];
        table.AddColumn(instruction);
    }

    public void Add(string value, IReadOnlyCollection<MatchReport> matches)
    {
        table.AddColumn(new TableColumn(value) { Alignment = Justify.Right });
        foreach (var (figure, row) in figures.Zip(rows))
            row.Add(figure.Text(matches.Average(figure.Of)));
    }

    public void Print()
    {
        rows.ForEach(row => table.AddRow([.. row]));
        FootballTable.Print(table);
    }
}
