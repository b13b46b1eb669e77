using System.Diagnostics;
using System.Globalization;
using ME;
using Spectre.Console;
using Zor.World;

namespace Zor.Tools;

/// <summary>
/// Pairs of clubs of one league, and those among them whose matches are another sport than everybody else's. In the average of all matches
/// such pairs vanish.
/// </summary>
public sealed class RivalsTable
{
    public const int MatchesOfOddPairs = 30;

    /// <summary>How many of the pairs may lie outside the first bounds. Nobody may lie outside the second.</summary>
    private const double ShareOutside = 2 / 45.0;

    private static readonly PairFigure shots = new("shots", 16, 33, 14, 36, "0.0", match => match.shots.Sum()),
        goals = new("goals", 1.8, 3.9, 1.5, 4.3, "0.00", match => match.score.Sum());

    private readonly Meetings meetings;
    private readonly List<MatchReport>[] played;
    private readonly List<int> odd;
    private readonly int usual;
    private readonly TimeSpan spent;

    /// <param name="number">How often each pair plays, before those that look odd go on.</param>
    /// <param name="play">Plays the matches of some seeds.</param>
    public RivalsTable(Meetings meetings, int number, Func<IReadOnlyList<int>, MatchReport[]> play)
    {
        this.meetings = meetings;
        usual = number;
        played = [.. meetings.Pairs.Select(_ => new List<MatchReport>())];
        long start = Stopwatch.GetTimestamp();
        Play([.. Enumerable.Range(0, played.Length)], 0, number);
        odd = [.. Enumerable.Range(0, played.Length).Where(pair => played[pair].Count == 0 || IsOutside(pair))];
        Play(odd, number, MatchesOfOddPairs);
        spent = Stopwatch.GetElapsedTime(start);

        void Play(List<int> pairs, int from, int to)
        {
            var seeds = pairs.SelectMany(pair =>
                Enumerable.Range(from, Math.Max(to - from, 0)).Select(match => meetings.Seed(pair, match))
            );
            foreach (var report in play([.. seeds]))
            {
                Broken.AddRange(report.findings);
                if (report.states > 0)
                    played[meetings.PairOf(report.seed)].Add(report);
            }
        }
    }

    /// <summary>What was wrong within single matches.</summary>
    public List<string> Broken { get; } = [];

    /// <summary>How many matches each pair has played.</summary>
    public IEnumerable<int> Played => played.Select(matches => matches.Count);

    public IEnumerable<string> FindFaults()
    {
        int outside = odd.Count(IsOutside);
        if (outside > Math.Ceiling(ShareOutside * played.Length))
            yield return $"{outside} of {played.Length} pairs play another sport than the rest";
        foreach (int pair in odd)
        foreach (var figure in (PairFigure[])[shots, goals])
            if (played[pair].Count > 0 && figure.IsFarOutside(played[pair]))
                yield return $"{Name(pair)}: {figure.Text(figure.Mean(played[pair]))} {figure.Name} a match";
    }

    public void Print()
    {
        var table = new Table { Border = TableBorder.Simple };
        table.AddColumns(
            "",
            "matches",
            "shots",
            "goals",
            "shots each",
            "goals each",
            "behind the ball",
            "long balls",
            "formations",
            "ratings"
        );
        var firsts = played.Where(matches => matches.Count > 0).Select(matches => matches.Take(usual).ToList()).ToList();
        if (firsts.Count > 0)
            table.AddRow(
                $"all {played.Length} pairs",
                Text(firsts.Sum(matches => matches.Count), "0"),
                shots.Text(firsts.Average(shots.Mean)),
                goals.Text(firsts.Average(goals.Mean)),
                "",
                "",
                Text(firsts.Average(matches => matches.Average(match => match.play.behindBall.Average())), "0.0"),
                Text(firsts.Average(matches => matches.Average(match => match.longBalls.Average())), "0"),
                "",
                ""
            );
        if (firsts.Count > 1 && usual > 1)
            table.AddRow("scatter without chance", "", Text(shots.Scatter(firsts), "0.0"), Text(goals.Scatter(firsts), "0.00"));
        foreach (int pair in odd.Where(pair => played[pair].Count > 0).OrderByDescending(pair => goals.Mean(played[pair])))
            table.AddRow([Name(pair), .. Row(pair)]);
        FootballTable.Print(table);
        Console.WriteLine(
            string.Create(
                CultureInfo.InvariantCulture,
                $"{odd.Count(IsOutside)} of {played.Length} pairs outside (!) of {odd.Count} that looked odd at first; {played.Sum(matches => matches.Count)} matches in {spent.TotalSeconds:0} s"
            )
        );
    }

    private bool IsOutside(int pair) => played[pair].Count > 0 && (shots.IsOutside(played[pair]) || goals.IsOutside(played[pair]));

    private string Name(int pair)
    {
        var (one, other) = meetings.Pairs[pair];
        return $"{one.Name} v {other.Name} ({one.League.Name})";
    }

    private IEnumerable<string> Row(int pair)
    {
        var matches = played[pair];
        var (one, other) = meetings.Pairs[pair];
        return
        [
            Text(matches.Count, "0"),
            shots.Marked(matches),
            goals.Marked(matches),
            Each((match, side) => match.shots[side], "0.0"),
            Each((match, side) => match.score[side], "0.00"),
            Each((match, side) => match.play.behindBall[side], "0.0"),
            Each((match, side) => match.longBalls[side], "0"),
            $"{Meetings.Formation(one)} v {Meetings.Formation(other)}",
            $"{one.AverageRating} v {other.AverageRating}",
        ];

        string Each(Func<MatchReport, int, double> figure, string format) =>
            $"{Text(matches.Average(match => figure(match, Side(match))), format)} v {Text(matches.Average(match => figure(match, 1 - Side(match))), format)}";

        int Side(MatchReport match) => meetings.Clubs(match.seed).Home == one ? 0 : 1;
    }

    private static string Text(double value, string format) => value.ToString(format, CultureInfo.InvariantCulture);
}
