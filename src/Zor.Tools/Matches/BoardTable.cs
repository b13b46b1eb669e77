using System.Globalization;
using ME;
using Spectre.Console;

namespace Zor.Tools;

/// <summary>A table of how each instruction of the tactics board changes a team's play, beyond mere chance.</summary>
public sealed class BoardTable
{
    private const int FiguresShown = 4;

    /// <summary>From how many standard errors on a change counts as clear. By chance that happens to one of a thousand figures.</summary>
    private const double Clear = 3.3;

    /// <summary>
    /// The most points per match that an instruction may gain or cost. Otherwise it would always be right or always be wrong.
    /// </summary>
    private const double MostWorth = 0.35;

    /// <summary>With fewer matches, chance alone can make a greater difference.</summary>
    private const int FewestToJudge = 300;

    private readonly Table table = new() { Border = TableBorder.Simple };

    public BoardTable() => table.AddColumns("instruction", "from", "to", "points", "what changes, in standard errors of the mean change");

    /// <summary>Instructions without a clear effect, and those that are always right or always wrong.</summary>
    public List<string> Faults { get; } = [];

    /// <param name="matches">The matches for each value of the instruction. They are the same matches in the same order.</param>
    public void Add(BoardChoice choice, IReadOnlyList<IReadOnlyList<MatchReport>> matches)
    {
        double clearest = 0,
            usual = matches[choice.Values.ToList().FindIndex(value => value.IsUsual)].Average(SideFigure.Points.Of);
        foreach (var (value, played) in choice.Values.Zip(matches))
        {
            double worth = played.Average(SideFigure.Points.Of) - usual;
            if (Math.Abs(worth) > MostWorth && played.Count >= FewestToJudge)
                Faults.Add(
                    string.Create(CultureInfo.InvariantCulture, $"{choice.Name} {value.Name} is worth {worth:+0.00;-0.00} points a match")
                );
        }
        for (int i = 1; i < matches.Count; i++)
        {
            var changes = SideFigure
                .All.Select(figure => (Figure: figure, Clarity: figure.Clarity(matches[0], matches[i])))
                .OrderByDescending(change => Math.Abs(change.Clarity))
                .Take(FiguresShown)
                .ToList();
            clearest = Math.Max(clearest, Math.Abs(changes[0].Clarity));
            table.AddRow(
                i == 1 ? choice.Name : "",
                choice.Values[0].Name,
                choice.Values[i].Name,
                $"{SideFigure.Points.Text(matches[0].Average(SideFigure.Points.Of))} > {SideFigure.Points.Text(matches[i].Average(SideFigure.Points.Of))}",
                string.Join("; ", changes.Select(change => Told(change.Figure, change.Clarity, matches[0], matches[i])))
            );
        }
        if (clearest < Clear)
            Faults.Add($"{choice.Name} changes nothing that can be told from chance");
    }

    public void Print() => FootballTable.Print(table);

    private static string Told(SideFigure figure, double clarity, IReadOnlyList<MatchReport> before, IReadOnlyList<MatchReport> after) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{figure.Name} {figure.Text(before.Average(figure.Of))} > {figure.Text(after.Average(figure.Of))} ({clarity:+0.0;-0.0})"
        );
}
