using ME;
using Spectre.Console;

namespace Zor.Tools;

/// <summary>What an instruction does to the home side that plays by it, a column for each value.</summary>
public sealed class SideTable
{
    private readonly Table table = new() { Border = TableBorder.Simple };
    private readonly List<List<string>> rows = [.. SideFigure.All.Select(figure => new List<string> { figure.Name })];

    public SideTable(string instruction) => table.AddColumn(instruction);

    public void Add(string value, IReadOnlyCollection<MatchReport> matches)
    {
        table.AddColumn(new TableColumn(value) { Alignment = Justify.Right });
        foreach (var (figure, row) in SideFigure.All.Zip(rows))
            row.Add(figure.Text(matches.Average(figure.Of)));
    }

    public void Print()
    {
        rows.ForEach(row => table.AddRow([.. row]));
        FootballTable.Print(table);
    }
}
