using ME;
using Spectre.Console;

namespace Zor.Tools;

/// <summary>A table of many matches' averages, compared with real football. It has a row for each figure.</summary>
public sealed class FootballTable
{
    /// <summary>With fewer matches, rare events such as penalties cannot be judged.</summary>
    private const int FewestToJudge = 50;

    /// <summary>How many percent of the matches the better team should win, by its lead in rating.</summary>
    private static readonly (int Gap, int Wins)[] betterSide = [(3, 50), (6, 60), (10, 70), (15, 80)];

    private const int WinsMargin = 5;

    private readonly Table table = new() { Border = TableBorder.Simple };
    private readonly List<List<string>> rows;
    private readonly double tolerance;
    private readonly IReadOnlyList<MatchFigure> figures;

    /// <param name="first">The heading of the first column, which says what the others are: the values of an instruction, or clubs.</param>
    /// <param name="figures">The figures to compare; all if not given.</param>
    public FootballTable(string first, double tolerance, IReadOnlyList<MatchFigure>? figures = null)
    {
        this.tolerance = tolerance;
        this.figures = figures ??= MatchFigure.All;
        table.AddColumn(first);
        table.AddColumn(new TableColumn("wanted") { Alignment = Justify.Right });
        rows =
        [
            .. figures.Select(figure => new List<string> { figure.Name, $"{figure.Text(figure.Least)}–{figure.Text(figure.Most)}" }),
            ["home W/D/L %", ""],
        ];
    }

    /// <summary>The figures that are outside their range.</summary>
    public List<string> Faults { get; } = [];

    public void Add(string name, IReadOnlyCollection<MatchReport> matches)
    {
        table.AddColumn(new TableColumn(name) { Alignment = Justify.Right });
        foreach (var (figure, row) in figures.Zip(rows))
        {
            double mean = figure.Mean(matches);
            double count = matches.Sum(figure.Per ?? (_ => 1));
            bool fits = figure.IsInRange(mean, tolerance, count),
                counts = count >= FewestToJudge;
            row.Add(figure.Text(mean) + (fits ? " " : "!"));
            if (!fits && counts)
                Faults.Add($"{name}: {figure.Name} {figure.Text(mean)}, wanted {figure.Text(figure.Least)} to {figure.Text(figure.Most)}");
        }
        rows[^1].Add(Outcome(matches, _ => 0) + " ");
    }

    /// <summary>Adds the results of the better teams.</summary>
    /// <param name="better">The side that is better in a match.</param>
    public void AddBetterSide(int gap, IReadOnlyCollection<MatchReport> matches, Func<MatchReport, int> better)
    {
        double wins = 100.0 * matches.Count(match => Lead(match, better(match)) > 0) / matches.Count;
        table.Caption($"The better side by {gap}: {Outcome(matches, better)}");
        var wanted = Array.Find(betterSide, entry => entry.Gap == gap);
        if (wanted.Gap == gap && Math.Abs(wins - wanted.Wins) > WinsMargin * tolerance && matches.Count >= FewestToJudge)
            Faults.Add($"The better side by {gap} won {wins:0} %, wanted {wanted.Wins} %");
    }

    public void Print()
    {
        rows.ForEach(row => table.AddRow([.. row]));
        Print(table);
    }

    /// <summary>Prints a table with all columns, even if the console is narrower.</summary>
    public static void Print(Table table)
    {
        var console = AnsiConsole.Create(new AnsiConsoleSettings { Out = new AnsiConsoleOutput(Console.Out), Ansi = AnsiSupport.No });
        console.Profile.Width = 240;
        console.Write(table);
    }

    private static string Outcome(IReadOnlyCollection<MatchReport> matches, Func<MatchReport, int> side)
    {
        int Share(int sign) => (int)Math.Round(100.0 * matches.Count(match => Math.Sign(Lead(match, side(match))) == sign) / matches.Count);
        return $"{Share(1)}/{Share(0)}/{Share(-1)}";
    }

    private static int Lead(MatchReport match, int side) => match.score[side] - match.score[1 - side];
}
