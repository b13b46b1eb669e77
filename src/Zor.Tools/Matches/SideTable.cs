using System.Globalization;
using ME;
using Spectre.Console;

namespace Zor.Tools;

/// <summary>What an instruction does to the home side that plays by it, value by value.</summary>
public sealed class SideTable
{
    private static readonly (string Name, string Format, Func<MatchReport, double> Of)[] figures =
    [
        ("goals", "0.00", match => match.score[0]),
        ("against", "0.00", match => match.score[1]),
        ("shots", "0.0", match => match.shots[0]),
        ("against", "0.0", match => match.shots[1]),
        ("ball %", "0.0", match => match.possession[0]),
        ("passes", "0", match => match.passes[0]),
        ("arrived", "0", match => match.arrived[0]),
        ("fouls", "0.0", match => match.fouls[0]),
        ("cards", "0.00", match => match.yellowCards[0] + match.redCards[0]),
        ("offsides", "0.0", match => match.offsides[0]),
        ("back line m", "0.0", match => match.shape[0].backLine),
        ("front line m", "0.0", match => match.shape[0].frontLine),
        ("width m", "0.0", match => match.shape[0].width),
        ("km", "0.0", match => match.metres[0].Values.Sum() / 1000),
    ];

    private readonly Table table = new() { Border = TableBorder.Simple };

    public SideTable(string instruction)
    {
        table.AddColumn(instruction);
        foreach (var figure in figures)
            table.AddColumn(new TableColumn(figure.Name) { Alignment = Justify.Right });
    }

    public void Add(string value, IReadOnlyCollection<MatchReport> matches) =>
        table.AddRow([
            value,
            .. figures.Select(figure => matches.Average(figure.Of).ToString(figure.Format, CultureInfo.InvariantCulture)),
        ]);

    public void Print() => FootballTable.Print(table);
}
