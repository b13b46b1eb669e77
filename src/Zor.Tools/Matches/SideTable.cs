using ME;
using Spectre.Console;

namespace Zor.Tools;

/// <summary>What an instruction does to the home side that plays by it, value by value.</summary>
public sealed class SideTable
{
    private readonly Table table = new() { Border = TableBorder.Simple };

    public SideTable(string instruction)
    {
        table.AddColumn(instruction);
        foreach (var figure in SideFigure.All)
            table.AddColumn(new TableColumn(figure.Name) { Alignment = Justify.Right });
    }

    public void Add(string value, IReadOnlyCollection<MatchReport> matches) =>
        table.AddRow([value, .. SideFigure.All.Select(figure => figure.Text(matches.Average(figure.Of)))]);

    public void Print() => FootballTable.Print(table);
}
